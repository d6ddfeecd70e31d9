namespace Arena.Game.Foundation.Settings;

public sealed class GameLoadSettings
{
    public SceneSelector PreloaderScene { get; set; } = new("Preloader");
    public SceneSelector GameScene { get; set; } = new("Game");
    public SceneSelector TestScene { get; set; } = new("Test");

    /// <summary>Start-up stays where it is, for trying single things.</summary>
    public bool EnableTest { get; set; }
}
