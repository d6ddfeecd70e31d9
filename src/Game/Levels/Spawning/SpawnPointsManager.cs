/*
 * Keeps spawn points in the order of their adding and searches them by id, giving null when none
 * matches.
 */
namespace Arena.Game.Levels.Spawning;

public sealed class SpawnPointsManager : ISpawnPointsStorage, ISpawnPointsProvider
{
    private readonly List<ISpawnPoint> _points = [];

    public void Add(ISpawnPoint point) => _points.Add(point);
    public void Clear() => _points.Clear();
    public ISpawnPoint? Get(SpawnPointId id) => _points.Find(point => point.Id.Equals(id));
}
