namespace Arena.Game.Foundation.Settings;

/// <summary>How the game runs as a whole.</summary>
public sealed class GameSettings : AuthoredAsset
{
    /// <summary>The pace of the game when nothing slows it down.</summary>
    public float TimeScale { get; set; } = 1;

    public int Framerate { get; set; } = 60;
    public bool ShowFPSCounter { get; set; }
}
