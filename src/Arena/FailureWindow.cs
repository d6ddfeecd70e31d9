using System.Globalization;
using Arena.Content.Interface;
using Arena.Content.Interface.Kit;
using Arena.Content.Texts;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Desktop;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Engine.Logging;
using Arena.Engine.Scenes;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Localization;

namespace Arena;

/// <summary>Tells a player who sees no console why the game has ended. It uses nothing of the game, which may be what has failed.</summary>
internal static class FailureWindow
{
    private const int LongestDetail = 300;

    /// <param name="reason">The key of a phrase.</param>
    /// <param name="detail">Of a longer text only the first line is shown.</param>
    public static void Show(string reason, string detail, ILogger logger)
    {
        var line = detail.Split('\n')[0].Trim();
        line = line[..Math.Min(line.Length, LongestDetail)];
        try
        {
            var world = new World(new() { Logger = logger });
            using var host = new DesktopHost(world, new()
            {
                Window = new() { FitsScreen = true }, Fonts = Fonts.Sources, HasSound = false, PaintsAhead = false,
            });
            Open(world, page => Build(page, reason, line));
            host.Window.Layers.Add(() =>
            {
                if (world.Input.IsPressed(Key.Escape) || world.Input.IsPressed(Key.Enter)) world.Loop.Quit();
            });
            host.Window.Run();
        }
        catch (Exception error)
        {
            if (error is not NoScreenException) logger.Error("No window can tell of it", error);
            ShowWithoutGraphics(reason, line);
        }
    }

    public static void ShowWithoutGraphics(string reason, string detail) =>
        SystemMessage.Show("Arena", $"{OfDevice().Translate(reason)}\n\n{detail}");

    /// <summary>The player's own choice lies in the saved game.</summary>
    private static LanguageController OfDevice() =>
        new(new MemoryStore(), Languages.Create(Languages.Phrases()), DeviceLanguage.Of(CultureInfo.CurrentUICulture));

    private static void Open(World world, Action<SceneObject> build)
    {
        var container = new Container();
        container.Instance(world);
        container.Instance(world.Logger);
        container.Instance(InterfaceStyle.Create());
        container.Instance(OfDevice());
        container.Build(new Template("failure", build), InterfaceCanvas.Create(world).Object).SetActive(true);
    }

    private static void Build(SceneObject page, string reason, string detail)
    {
        var panel = page.Put(Place.Fill()).Showing(PageSprites.Violet)
            .Put("panel", Place.Center(1050, 450)).Showing(PanelSprites.Plate(Inks.Paper, 2, 0.02f));
        panel.AddTitle(Place.Upper(-63, 600, 126), InterfaceTexts.FailureTitle);
        var text = panel.AddText("reason", Place.Fill(75, 75, 75, detail == "" ? 75 : 240), "", Letters.Head, Inks.Ink).Saying(reason);
        text.Wraps = true;
        panel.AddText("detail", Place.Lower(90, 900, 135), detail, Letters.Normal, Inks.OnPaper).Wraps = true;
        panel.Put("closeButton", Place.Lower(-45, 360, 102)).AsButton(Tone.CallToAction, "").Saying(InterfaceTexts.FailureClose)
            .Button.Clicked += page.World.Loop.Quit;
    }
}
