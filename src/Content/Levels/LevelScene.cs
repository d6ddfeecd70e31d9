using Arena.Content.Arenas;
using Arena.Game.Levels.Spawning;
using Arena.Game.Levels.Stage;

namespace Arena.Content.Levels;

/// <summary>An arena made ready for a battle.</summary>
public static class LevelScene
{
    /// <summary>So far behind the border enemies wait for their turn to come in.</summary>
    private const float BehindTheDoor = 2.8f;

    // Before a door the first few stand side by side.
    private static readonly Vector2[] BeforeTheDoor = [new(-1.6f, 2.6f), new(1.6f, 2.6f), new(0, 4), new(-2.8f, 4.4f), new(2.8f, 4.4f)];

    private static readonly Vector2[] InTheMiddle = [new(0, 3.5f), new(-3, 4.2f), new(3, 4.2f), new(-5.5f, 2), new(5.5f, 2), new(0, 6.5f)];

    public static SceneRecipe Of(ArenaScenery place, PlaceLibrary library, SoundLibrary sounds) =>
        new(place.Name, TemplateOf(place, library, sounds));

    private static Template TemplateOf(ArenaScenery place, PlaceLibrary library, SoundLibrary sounds) => new(place.Name, arena =>
    {
        ArenaTemplate.Of(place, library).Build(arena.World, arena).SetActive(true);
        ArenaSounds.AddTo(arena, place, sounds);
        AddHeroStart(arena, place);
        foreach (var (id, entrance) in SpawnPlaces.DoorsOf(place)) AddDoor(arena, place, id, entrance);
        AddSpawnPoint(arena, SpawnPlaces.Inside, Vector3.Zero, InTheMiddle.Select(point => new Vector3(point.X, 0, point.Y)), bearing: 180);
        LobbyView.AddTo(arena, place, SpawnPlaces.Hero);
        var gates = new List<Gate>();
        arena.GetAll(gates, includeInactive: true);
        foreach (var gate in gates)
        {
            gate.Object.Add<BarrierController>();
            gate.Object.Add<GateController>();
        }
    });

    private static void AddHeroStart(SceneObject arena, ArenaScenery place)
    {
        var start = AddSpawnPoint(arena, SpawnPlaces.Hero, place.Start, [place.Start], place.StartBearing);
        start.Transform.LocalRotation = Rotations.Euler(0, place.StartBearing, 0);
        arena.Add(new PlayerSpawnPoint { SpawnPoints = [start] });
    }

    private static void AddDoor(SceneObject arena, ArenaScenery place, SpawnPointId id, Entrance entrance)
    {
        var targets = BeforeTheDoor.Select(point => entrance.Side.Point(Math.Clamp(entrance.Along + point.X, -10.5f, 10.5f), -point.Y));
        AddSpawnPoint(arena, id, entrance.Point(BehindTheDoor), targets.Where(target => IsFree(place, target)),
            entrance.Side.Bearing() + 180);
    }

    /// <summary>No crate stands there.</summary>
    private static bool IsFree(ArenaScenery place, Vector3 point) =>
        !place.Props.Any(prop => !prop.IsBroken && Vector3.Distance(prop.Position, point) < prop.Prop.Size.X + 0.5f);

    private static SpawnPoint AddSpawnPoint(
        SceneObject arena, SpawnPointId id, Vector3 position, IEnumerable<Vector3> targets, float bearing)
    {
        var built = new SceneObject(arena, $"spawn point: {id}");
        built.Transform.LocalPosition = position;
        return built.Add<SpawnPoint>(point =>
        {
            point.Key = id;
            point.Targets = [.. targets.Select(target => AddTarget(built, target, bearing))];
        });
    }

    private static Transform AddTarget(SceneObject point, Vector3 position, float bearing)
    {
        var target = new SceneObject(point, "target");
        target.Transform.Position = position;
        target.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        return target.Transform;
    }
}
