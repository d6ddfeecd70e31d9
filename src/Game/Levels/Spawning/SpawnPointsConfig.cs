namespace Arena.Game.Levels.Spawning;

/// <summary>A catalogue of spawn point names for level designers. The game itself does not read it.</summary>
public sealed class SpawnPointsConfig : AuthoredAsset
{
    public List<string> SpawnPointsName { get; set; } = [];
}
