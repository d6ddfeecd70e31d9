using Arena.Content.Interface.Windows;

namespace Arena.Gallery;

/// <summary>Pictures of the interface: <c>interface battle</c>, or all of them without a name.</summary>
public static class InterfaceGallery
{
    private const string Folder = "gallery";

    public static void Run(string[] args)
    {
        using var stage = new InterfaceStage();
        stage.Show(BattleScreen.Template);
        stage.Save($"{Folder}/interface battle.png");
    }
}
