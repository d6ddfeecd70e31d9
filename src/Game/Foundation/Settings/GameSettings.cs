namespace Arena.Game.Foundation.Settings;

/// <summary>How the game runs as a whole.</summary>
public sealed class GameSettings : AuthoredAsset
{
    /// <summary>The pace of the game when nothing slows it down.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Changes nothing: the game always aims at 60.</summary>
    public int Framerate { get; set; } = 60;

    /// <summary>Changes nothing.</summary>
    public bool ShowFPSCounter { get; set; }
}
