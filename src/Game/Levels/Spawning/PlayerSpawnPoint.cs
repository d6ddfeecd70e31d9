namespace Arena.Game.Levels.Spawning;

/// <summary>Where the hero may stand at the start. One for each scene.</summary>
public sealed class PlayerSpawnPoint : Component
{
    /// <summary>At least one.</summary>
    public required IReadOnlyList<SpawnPoint> SpawnPoints { get; set; }

    /// <summary>The first one stands in for an id that none of them has.</summary>
    public Transform Get(SpawnPointId id) => (SpawnPoints.FirstOrDefault(point => point.Key.Equals(id)) ?? SpawnPoints[0]).Transform;
}
