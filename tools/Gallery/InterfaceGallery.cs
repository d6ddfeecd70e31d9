using Arena.Content.Interface.Windows;

namespace Arena.Gallery;

/// <summary>
/// Pictures of the interface: <c>interface kit</c>, <c>interface battle</c>, <c>interface pause</c>, or all of them without a name.
/// </summary>
public static class InterfaceGallery
{
    private const string Folder = "gallery";

    private static readonly Dictionary<string, Action<InterfaceStage>> Scenes = new()
    {
        ["battle"] = stage => InterfaceScenes.Battle(stage),
        ["pause"] = stage =>
        {
            InterfaceScenes.Battle(stage, isCalm: true);
            stage.Show(PausePopup.Template);
        },
    };

    public static void Run(string[] args)
    {
        var backdrop = args.FirstOrDefault(word => word.StartsWith("backdrop="))?["backdrop=".Length..];
        var names = args.Where(Scenes.ContainsKey).ToArray();
        using var stage = new InterfaceStage(backdrop: backdrop);
        foreach (var name in names.Length > 0 ? names : [.. Scenes.Keys])
        {
            stage.Clear();
            Scenes[name](stage);
            stage.Save($"{Folder}/interface {name}.png");
        }
    }
}
