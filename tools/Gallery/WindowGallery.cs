using Arena.Content;
using Arena.Content.Texts;
using Arena.Game.Foundation.Localization;
using Arena.Rehearsal;

namespace Arena.Gallery;

/// <summary>
/// A picture of every registered window, filled by its own mediator, in each language: <c>windows</c>, or
/// <c>windows pause main</c> for those whose name holds one of these words. <c>size=1024x768</c> sets the picture's size,
/// <c>russian</c> shows one language, <c>frames=6</c> the moment, and <c>backdrop=FILE</c> lays a picture behind them.
/// </summary>
public static class WindowGallery
{
    private const int SettlingFrames = 100;
    private const int BriefFrames = 28;

    /// <summary>Windows whose content is gone again before the others have settled.</summary>
    private static readonly string[] Brief = ["NextWavePopup", "CombatMessages", "ComboMeterPopup", "MoveResourcePopup"];

    public static void Run(string[] args)
    {
        var size = (Option("size") ?? "1280x720").Split('x').Select(int.Parse).ToArray();
        var languages = Languages.All.Where(language => args.Contains($"{language}", StringComparer.OrdinalIgnoreCase)).ToArray();
        var names = args.Where(word => !word.Contains('=') && !Enum.TryParse<LanguageCode>(word, ignoreCase: true, out _)).ToArray();
        var pages = NewSet().Content.Interface.Windows
            .Select(window => KeyValuePair.Create<string, Action<WindowStage>>(window.Template.Name, stage => stage.OpenSample(window)));
        foreach (var (name, open) in pages.Concat(WindowSamples.Variants).Where(page => IsWanted(page.Key)))
            foreach (var language in languages.Length > 0 ? languages : Languages.All)
            {
                using var screen = new InterfaceStage(size[0], size[1], Option("backdrop"), world: ArenaGame.CreateWorld(seed: 1));
                open(new(screen.World, NewSet(language)));
                screen.Save($"gallery/windows/{name}-{language}-{size[0]}x{size[1]}.png", FramesOf(name));
            }

        string? Option(string name) => args.FirstOrDefault(word => word.StartsWith($"{name}="))?[(name.Length + 1)..];

        bool IsWanted(string page) => names.Length == 0 || names.Any(name => page.Contains(name, StringComparison.OrdinalIgnoreCase));

        int FramesOf(string page) =>
            Option("frames") is { } frames ? int.Parse(frames) : Brief.Contains(page) ? BriefFrames : SettlingFrames;
    }

    private static GameSet NewSet(LanguageCode language = LanguageCode.English) => new(typeof(WindowGallery).Assembly, new(language));
}
