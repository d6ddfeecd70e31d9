namespace Arena.Game.Levels.Spawning;

/// <summary>A place where enemies come in.</summary>
public interface ISpawnPoint
{
    SpawnPointId Id { get; }
    Vector3 Position { get; }

    /// <summary>Where they go from there, or stand from the start.</summary>
    IReadOnlyList<Transform> PointsOfInterest { get; }
}

public interface ISpawnPointsStorage
{
    void Add(ISpawnPoint point);

    /// <summary>To be called before another scene brings its own.</summary>
    void Clear();
}

public interface ISpawnPointsProvider
{
    /// <summary>Of several with one id, the first that was added.</summary>
    ISpawnPoint? Get(SpawnPointId id);
}
