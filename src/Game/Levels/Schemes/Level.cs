namespace Arena.Game.Levels.Schemes;

/// <summary>One level of the campaign as it will be played.</summary>
public sealed record Level(SceneSelector Scene, bool BossLevel, LevelScheme Scheme)
{
    public Level(LevelStructure structure, LevelScheme scheme) : this(structure.Scene, structure.IsBoss, scheme)
    {
    }
}
