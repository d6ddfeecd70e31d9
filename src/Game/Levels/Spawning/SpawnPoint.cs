namespace Arena.Game.Levels.Spawning;

/// <summary>Makes itself known as soon as its scene is there.</summary>
public sealed class SpawnPoint : Component, ISpawnPoint
{
    public SpawnPointId Key { get; set; } = new("");
    public IReadOnlyList<Transform> Targets { get; set; } = [];

    SpawnPointId ISpawnPoint.Id => Key;
    Vector3 ISpawnPoint.Position => Transform.Position;
    IReadOnlyList<Transform> ISpawnPoint.PointsOfInterest => Targets;

    public void Construct(ISpawnPointsStorage storage) => storage.Add(this);
}
