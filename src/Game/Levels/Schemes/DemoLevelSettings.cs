namespace Arena.Game.Levels.Schemes;

/// <summary>Where a demonstration of the game would begin. The game itself does not read it.</summary>
public sealed class DemoLevelSettings
{
    public SceneSelector? Level { get; set; }
    public float PlayerSpawnPosition { get; set; }
    public Vector2 LevelRange { get; set; }
}
