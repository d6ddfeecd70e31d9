using Arena.Content.Interface.Photos;
using Arena.Game.Foundation.Localization;

namespace Arena.Gallery;

/// <summary>
/// Pictures of the interface: <c>interface kit</c>, <c>interface skills</c>, <c>interface pictures</c>,
/// <c>interface battle</c>, <c>interface pause</c>,
/// <c>interface respawn</c>, or all of them without a name.
/// <c>backdrop=FILE</c> lays a picture of 1280 x 720 behind them, <c>russian</c> shows them in Russian,
/// <c>frames=6</c> while they are still moving.
/// </summary>
public static class InterfaceGallery
{
    private const string Folder = "gallery";

    private static readonly Dictionary<string, Action<InterfaceScenes>> Pictures = new()
    {
        ["kit"] = scenes => scenes.ShowKit(),
        ["skills"] = scenes => scenes.ShowSkills(),
        ["pictures"] = scenes => scenes.ShowPictures(),
        ["battle"] = scenes => scenes.ShowBattle(),
        ["pause"] = scenes => scenes.ShowPause(),
        ["respawn"] = scenes => scenes.ShowRespawn(),
    };

    public static void Run(string[] args)
    {
        var backdrop = args.FirstOrDefault(word => word.StartsWith("backdrop="))?["backdrop=".Length..];
        var frames = args.FirstOrDefault(word => word.StartsWith("frames="))?["frames=".Length..];
        var names = args.Where(Pictures.ContainsKey).ToArray();
        using var stage = new InterfaceStage(backdrop: backdrop, language: args.Contains("russian")
            ? LanguageCode.Russian
            : LanguageCode.English);
        var hero = HeroPictures.Of(Roster.Heroes[0]).First().Sprite;
        foreach (var name in names.Length > 0 ? names : [.. Pictures.Keys])
        {
            stage.Clear();
            Pictures[name](new(stage, hero));
            stage.Save($"{Folder}/interface {name}.png", frames is null ? InterfaceStage.SettlingFrames : int.Parse(frames));
        }
    }
}
