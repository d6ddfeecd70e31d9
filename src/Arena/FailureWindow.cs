using System.Globalization;
using Arena.Content.Interface;
using Arena.Content.Interface.Kit;
using Arena.Content.Settings;
using Arena.Content.Texts;
using Arena.Engine;
using Arena.Engine.Desktop;
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Engine.Logging;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;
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
        try
        {
            var world = new World(new() { Logger = logger });
            using var host = new DesktopHost(world, new() { Fonts = Fonts.Sources, HasSound = false, PaintsAhead = false });
            var line = detail.Split('\n')[0].Trim();
            Build(InterfaceCanvas.Create(world).Object, reason, line[..Math.Min(line.Length, LongestDetail)]);
            host.Window.Layers.Add(() =>
            {
                if (world.Input.IsPressed(Key.Escape) || world.Input.IsPressed(Key.Enter)) world.Loop.Quit();
            });
            host.Window.Run();
        }
        catch (Exception error)
        {
            logger.Error("No window can tell of it", error);
        }
    }

    private static void Build(SceneObject canvas, string reason, string detail)
    {
        var phrases = Languages.Phrases();
        var language = DeviceLanguage.Of(CultureInfo.CurrentUICulture).Code;
        var page = canvas.Put("page", Place.Fill()).Showing(PageSprites.Violet);
        var panel = page.Put("panel", Place.Center(1050, 480)).Showing(PanelSprites.Plate(Inks.Paper, 2, 0.02f));
        panel.AddWord("title", Place.Upper(-63, 600, 126), Say(InterfaceTexts.FailureTitle), Letters.Title, Inks.Lemon, Letters.FieryRimmed);
        AddText("reason", Place.Upper(96, 900, 108), Say(reason), Letters.Head, Inks.Ink);
        AddText("detail", Place.Upper(210, 900, 150), detail, Letters.Normal, Inks.OnPaper);
        panel.Put("closeButton", Place.Lower(-45, 360, 102)).AsButton(Tone.CallToAction, Say(InterfaceTexts.FailureClose))
            .Button.Clicked += canvas.World.Loop.Quit;

        string Say(string key) => phrases.GetFrase(key)!.GetValueByLang(language);
        void AddText(string name, Place place, string text, float size, Color color) =>
            panel.AddText(name, place, text, size, color).Wraps = true;
    }
}
