using Arena.Content;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Binding.Windows;
using Arena.Rehearsal;

namespace Arena.Gallery;

/// <summary>
/// A picture of every registered window, filled by its own mediator, in English and in Russian: <c>windows</c>, or
/// <c>windows pause main</c> for those whose name holds one of these words. <c>size=1024x768</c> sets the picture's size,
/// <c>english</c> or <c>russian</c> one language, <c>frames=6</c> the moment, and <c>backdrop=FILE</c> lays a picture behind them.
/// </summary>
public static class WindowGallery
{
    private const int SettlingFrames = 100;

    private static readonly LanguageCode[] AllLanguages = [LanguageCode.English, LanguageCode.Russian];

    public static void Run(string[] args)
    {
        var size = (Option("size") ?? "1280x720").Split('x').Select(int.Parse).ToArray();
        var frames = int.Parse(Option("frames") ?? $"{SettlingFrames}");
        var languages = AllLanguages.Where(language => args.Contains($"{language}", StringComparer.OrdinalIgnoreCase)).ToArray();
        var names = args.Where(word => !word.Contains('=') && !Enum.TryParse<LanguageCode>(word, ignoreCase: true, out _)).ToArray();
        foreach (var window in NewSet().Content.Interface.Windows.Where(IsWanted))
            foreach (var language in languages.Length > 0 ? languages : AllLanguages)
                Save(window, language, size[0], size[1], frames, Option("backdrop"));

        string? Option(string name) => args.FirstOrDefault(word => word.StartsWith($"{name}="))?[(name.Length + 1)..];

        bool IsWanted(AuthoredView window) =>
            names.Length == 0 || names.Any(name => window.Template.Name.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    private static GameSet NewSet(LanguageCode language = LanguageCode.English) => new(typeof(WindowGallery).Assembly, new(language));

    private static void Save(AuthoredView window, LanguageCode language, int width, int height, int frames, string? backdrop)
    {
        using var screen = new InterfaceStage(width, height, backdrop, world: ArenaGame.CreateWorld(seed: 1));
        new WindowStage(screen.World, NewSet(language)).OpenSample(window);
        screen.Save($"gallery/windows/{window.Template.Name}-{language}-{width}x{height}.png", frames);
    }
}
