/*
 * Checks path finding over ground built from physics boxes. The constructor sets up one scene that
 * most tests query through Find, which writes into the shared _path and returns its status, so
 * assertions on corners refer to the latest call. Zones change who may cross a place, an agent
 * follows a path by itself, and a last test walks a character along paths through random boxes to
 * show that they are passable.
 */
using Arena.Engine.Navigation;
using Arena.Engine.Tests.Physics;
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Navigation;

/// <summary>
/// 40 x 40 m: a wall at x = 0 with a way round its southern end, a closed room at (12, 12),
/// a deck at (12, -8) that a ramp leads up to from the north.
/// </summary>
public class NavigationTests
{
    private readonly PhysicsStage _stage = new();
    private readonly NavigationPath _path = new();

    public NavigationTests()
    {
        _stage.Floor(40);
        // The wall spans z -10 to 20 and so reaches the northern edge of the floor; the gap is in
        // the south, from -20 to -10.
        _stage.Box("wall", new(0, 1.5f, 5), new(1, 3, 30));
        foreach (var x in new[] { 9, 15 }) _stage.Box("room", new(x, 1.5f, 12), new(1, 3, 7));
        foreach (var z in new[] { 9, 15 }) _stage.Box("room", new(12, 1.5f, z), new(7, 3, 1));
        _stage.Box("deck", new(12, 2.9f, -8), new(6, 0.2f, 6));
        // The tilt lifts the southern end by 3.8 * sin(23.5°), about 1.5 m, to meet the deck's top
        // at height 3 and z = -5.
        _stage.Box("ramp", new(12, 1.4f, -1.55f), new(3, 0.2f, 7.6f), turn: Rotations.About(Vector3.UnitX, 23.5f));
        _stage.Put("ground", new(0, 4, 0), ArenaLayers.Default, new NavigationGround { Size = new(40, 12, 40) });
    }

    [Fact]
    public void Open_ground_is_crossed_straight_and_a_wall_closely_round_its_end()
    {
        Assert.Equal(PathStatus.Complete, Find(new(2, 0, -15), new(18, 0, -14)));
        Assert.Equal([new Vector3(2, 0, -15), new Vector3(18, 0, -14)], _path.Corners.ToArray());

        Assert.Equal(PathStatus.Complete, Find(new(-4, 0, 5), new(4, 0, 5)));
        // Paths keep about 0.45 m from the wall, which ends at z = -10 and is 1 m thick. They turn
        // at z = -10.45 and x = -0.95 and 0.95: two slanted legs of about 15.75 m and 1.9 m
        // across.
        var shortest = 2 * MathF.Sqrt(15.45f * 15.45f + 3.05f * 3.05f) + 1.9f;
        Assert.InRange(Length(), shortest * 0.99f, shortest * 1.02f);
    }

    [Fact]
    public void Without_a_way_the_path_ends_as_near_as_one_gets_and_off_the_ground_there_is_none()
    {
        Assert.Equal(PathStatus.Partial, Find(new(-4, 0, -15), new(12, 0, 12)));
        // The room's outer face is 3.5 m from its middle, and the distance kept from walls comes
        // on top.
        Assert.InRange(Vector3.Distance(_path.Corners[^1], new(12, 0, 12)), 3, 5);

        Assert.Equal(PathStatus.Invalid, Find(new(-4, 0, 0), new(300, 0, 0)));
        Assert.True(_path.Corners.IsEmpty);
    }

    [Fact]
    public void Floors_above_each_other_are_told_apart()
    {
        Assert.Equal(PathStatus.Complete, Find(new(4, 0, -17), new(12, 3, -8)));
        Assert.Equal(3, _path.Corners[^1].Y, 1);
        // The straight line measures only about 12 m.
        Assert.True(Length() > 20, "the way up leads over the ramp");

        Assert.Equal(PathStatus.Complete, Find(new(6, 0, -8), new(18, 0, -8)));
        // The deck leaves 2.8 m of room beneath it, so this way runs straight under it.
        Assert.Equal(2, _path.Corners.Length);
        Assert.Equal(0, _path.Corners[1].Y, 1);
    }

    /// <summary>
    /// The first point lies inside the wall and moves to its side. The second is 15 m from the
    /// floor's edge at x = 20. The third is 25 m away, so nothing is found and the point itself
    /// comes back.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 1, 5, true, 1)]
    [InlineData(35, 0, 0, true, 20)]
    [InlineData(45, 0, 0, false, 45)]
    public void The_nearest_place_to_stand_is_found_within_20_m(float x, float y, float z, bool isFound, float nearestX)
    {
        Assert.Equal(isFound, _stage.World.Navigation.Nearest(new(x, y, z), 20, NavigationArea.All, out var nearest));
        Assert.Equal(nearestX, nearest.X, 0.2f);
    }

    [Fact]
    public void Zones_admit_those_who_may_use_their_area()
    {
        // A strip of ground from south to north where only newcomers walk.
        _stage.Put("strip", new(-10, 0, 0), ArenaLayers.Default,
            new NavigationZone { Size = new(4, 1, 40), Area = NavigationArea.SpawnZone });
        Assert.Equal(PathStatus.Complete, Find(new(-16, 0, 0), new(-5, 0, 0)));
        Assert.Equal(PathStatus.Partial, Find(new(-16, 0, 0), new(-5, 0, 0), NavigationArea.Walkable));
        // The strip begins at x = -12, and the path stops there for those who may not enter it.
        Assert.InRange(_path.Corners[^1].X, -12.5f, -11.9f);
    }

    [Fact]
    public void A_gate_lets_through_whom_its_zone_admits_and_opens_when_it_goes()
    {
        var zone = new NavigationZone { IsOpen = false };
        // The box fills the southern gap from z = -20 to -10, the only way past the wall.
        var gate = _stage.Put("gate", new(0, 1.5f, -15), ArenaLayers.AreaCollider, new BoxCollider { Size = new(1, 3, 10) }, zone);
        Assert.Equal(PathStatus.Partial, Find(new(-4, 0, -15), new(4, 0, -15)));
        Assert.True(_path.Corners[^1].X < -0.9f);

        zone.IsOpen = true;
        zone.Area = NavigationArea.SpawnZone;
        // An open zone lets paths through although the box collider is still there; its area then
        // decides for whom.
        Assert.Equal(PathStatus.Complete, Find(new(-4, 0, -15), new(4, 0, -15)));
        Assert.Equal(PathStatus.Partial, Find(new(-4, 0, -15), new(4, 0, -15), NavigationArea.Walkable));

        zone.Area = NavigationArea.Walkable;
        // Closed once more, so that the way can only come back because the gate is destroyed.
        zone.IsOpen = false;
        gate.Destroy();
        Assert.Equal(PathStatus.Complete, Find(new(-4, 0, -15), new(4, 0, -15), NavigationArea.Walkable));
    }

    [Fact]
    public void An_agent_knows_its_way_and_goes_only_when_told_to()
    {
        var agent = new NavigationAgent { Speed = 5, AngularSpeed = 360 };
        _stage.Put("agent", new(-4, 0, 5), ArenaLayers.Default, agent);
        agent.Destination = new(4, 0, 5);
        _stage.Step(30);
        // Until IsMoving is set, the agent reports a path and the velocity it would take, but
        // leaves its position alone.
        Assert.Equal(new(-4, 0, 5), agent.Transform.Position);
        Assert.Equal(5, agent.Velocity.Length(), 3);
        Assert.True(agent.Velocity.Z < -4, "south, to the end of the wall");
        Assert.True(agent.Path.Corners.Length > 2);

        agent.IsMoving = true;
        // The way is about 33 m; at 5 m/s, 480 frames of 1/60 s allow 40 m.
        _stage.Step(480);
        Assert.True(Vector3.Distance(agent.Transform.Position, new(4, 0, 5)) < 0.3f);
        Assert.Equal(Vector3.Zero, agent.Velocity);
    }

    [Fact]
    public void A_scene_without_ground_gives_no_paths()
    {
        _stage.World.Objects.FindNamed("ground")!.Destroy();
        // No step lies between: the ground is gone for queries as soon as it is destroyed.
        Assert.Equal(PathStatus.Invalid, Find(new(2, 0, -15), new(18, 0, -14)));
        Assert.False(_stage.World.Navigation.Nearest(Vector3.Zero, 20, NavigationArea.All, out _));
    }

    [Fact]
    public void A_unit_walks_every_path_among_random_boxes_and_paths_leave_no_garbage()
    {
        var stage = new PhysicsStage();
        // The fixed seed makes the same boxes in each run, so a failure can be repeated.
        var random = new Random(4);
        float Any(float from, float to) => from + (to - from) * random.NextSingle();
        stage.Floor(42);
        for (var i = 0; i < 90; i++)
        {
            // Every fifth box is only 0.25 m high, low enough to be stepped on.
            var size = new Vector3(Any(0.5f, 3), i % 5 == 0 ? 0.25f : Any(0.2f, 3), Any(0.5f, 3));
            stage.Box("box", new(Any(-19, 19), size.Y / 2, Any(-19, 19)), size, turn: Rotations.Euler(0, i % 3 == 0 ? Any(0, 90) : 0, 0));
        }

        stage.Put("ground", new(0, 4, 0), ArenaLayers.Default, new NavigationGround { Size = new(40, 12, 40) });
        var navigation = stage.World.Navigation;
        var unit = stage.Unit("unit", Vector3.Zero);
        var places = new List<Vector3>();
        while (places.Count < 60)
            if (navigation.Nearest(new(Any(-19, 19), 0, Any(-19, 19)), 1, NavigationArea.All, out var place))
                places.Add(place);

        var walked = 0;
        for (var i = 1; i < places.Count; i++)
        {
            navigation.FindPath(places[i - 1], places[i], NavigationArea.All, _path);
            if (_path.Status != PathStatus.Complete) continue;
            // Skipped pairs break the chain of places, so the unit is set to the start of each
            // path.
            unit.Transform.Position = places[i - 1];
            foreach (var corner in _path.Corners)
                Assert.True(WalkTo(unit, corner), $"stuck at {unit.Transform.Position} on the way to {corner}");
            walked++;
        }

        Assert.True(walked > 40);
        var before = GC.GetAllocatedBytesForCurrentThread();
        // The same queries ran above with the same _path, so buffers have already grown to the
        // size they need. The counter covers this thread alone.
        for (var i = 1; i < places.Count; i++) navigation.FindPath(places[i - 1], places[i], NavigationArea.All, _path);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static bool WalkTo(CharacterController unit, Vector3 corner)
    {
        for (var frame = 0; frame < 1200; frame++)
        {
            var way = (corner - unit.Transform.Position).Flat();
            if (way.Length() < 0.2f) return true;
            // ClampLength keeps the last stride from passing the corner, and the small downward
            // part holds the unit to the ground.
            unit.Move(way.ClampLength(5f / 60) - new Vector3(0, 0.1f, 0));
        }

        return false;
    }

    private PathStatus Find(Vector3 from, Vector3 to, NavigationArea areas = NavigationArea.All)
    {
        _stage.World.Navigation.FindPath(from, to, areas, _path);
        return _path.Status;
    }

    private float Length()
    {
        var length = 0f;
        // Measures on the flat, so climbing adds nothing; a path with fewer than two corners has
        // length 0.
        for (var i = 1; i < _path.Corners.Length; i++) length += Vectors.FlatDistance(_path.Corners[i - 1], _path.Corners[i]);
        return length;
    }
}
