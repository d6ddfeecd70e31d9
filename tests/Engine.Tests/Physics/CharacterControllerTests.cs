/*
 * Checks how a CharacterController moves among floors, walls, slopes, loose bodies and other
 * units. Units start with a radius of 0.4 m, from which most expected distances follow. Walk calls
 * Move once per frame but does not advance the world, so loose bodies move and units part only in
 * tests that also step the stage. Move takes a distance for one call, not a speed.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Physics;

public class CharacterControllerTests
{
    private readonly PhysicsStage _stage = new();

    public CharacterControllerTests() => _stage.Floor();

    [Fact]
    public void A_long_drop_in_one_call_ends_exactly_on_the_floor_and_stays_there()
    {
        var unit = _stage.Unit("unit", new(0, 3, 0));
        // Each call asks for 10 m with at most 3 m to fall. The many repeats would show a slow
        // sinking into the floor.
        for (var i = 0; i < 1000; i++) unit.Move(new(0, -10, 0));
        Assert.True(unit.IsGrounded);
        Assert.Equal(0, unit.Transform.Position.Y, 3);

        unit.Transform.Position = new(0, 3, 0);
        // A sideways move without a downward part must neither find the floor 3 m below nor change
        // the height.
        unit.Move(new(0.01f, 0, 0));
        Assert.False(unit.IsGrounded);
        Assert.Equal(3, unit.Transform.Position.Y);
    }

    [Fact]
    public void Who_is_lifted_stands_no_more_even_when_somebody_bumps_into_him()
    {
        var unit = _stage.Unit("unit", Vector3.Zero);
        Walk(unit, Vector3.Zero, 2);
        Assert.True(unit.IsGrounded);
        unit.Transform.Position = new(0, 0.5f, 0);
        // At 0.3 m apart the two overlap, so the steps push them apart; that contact must not
        // count as ground.
        _stage.Unit("other", new(0.3f, 0.5f, 0));
        _stage.World.Loop.StepFrames(2);
        Assert.False(unit.IsGrounded);
    }

    /// <param name="past">From the crate's edge to the unit's middle.</param>
    [Theory]
    [InlineData(0.2f, 0.9f)]
    [InlineData(0.41f, 0)]
    public void Whoever_comes_down_beside_a_crate_does_not_hang_on_its_edge(float past, float height)
    {
        // With a radius of 0.43, a round foot on the edge hangs 0.05 m below the top when its
        // middle is 0.2 m past it, which is fine. At 0.41 m it would hang at about 0.6 m, and must
        // slip down to the floor instead.
        _stage.Box("crate", new(0, 0.45f, 0), new(1, 0.9f, 1));
        var unit = _stage.Unit("brute", new(0.5f + past, 2, 0));
        unit.Radius = 0.43f;
        Walk(unit, new(0, -5, 0), 60);
        Assert.True(unit.IsGrounded);
        Assert.InRange(unit.Transform.Position.Y, height - 0.15f, height + 0.01f);
    }

    [Fact]
    public void Nobody_stands_on_a_weapon_that_flies_past()
    {
        var weapon = _stage.Crate("weapon", new(0, 1, 0), size: 0.2f, mass: 2);
        weapon.IsKinematic = true;
        var unit = _stage.Unit("unit", new(0, 1.5f, 0));
        unit.Move(new(0, -1, 0));
        Assert.False(unit.IsGrounded);
        // The weapon was hit and is reported, although it does not count as ground.
        Assert.Contains(unit.Touched.ToArray(), thing => thing.Rigidbody == weapon);
    }

    [Fact]
    public void It_slides_along_walls_rests_in_corners_and_never_gets_pushed_through()
    {
        _stage.Box("wall", new(5, 1.5f, 0), new(1, 3, 20));
        _stage.Box("end", new(0, 1.5f, 8), new(12, 3, 1));
        var unit = _stage.Unit("unit", Vector3.Zero);
        Walk(unit, new(4, 0, 4), 90);
        // The wall's face is at 4.5, less the radius 4.1. Along z, 90 frames at 4 m/s would make 6
        // m, of which sliding may cost little.
        Assert.InRange(unit.Transform.Position.X, 4.08f, 4.11f);
        Assert.InRange(unit.Transform.Position.Z, 5.5f, 6.1f);

        Walk(unit, new(4, 0, 4), 120);
        var corner = unit.Transform.Position;
        Walk(unit, new(4, 0, 4), 60);
        // Pressing into the corner for another second must not make the unit tremble or creep.
        Assert.True(Vector3.Distance(corner, unit.Transform.Position) < 0.002f);
        // One metre per call, as much as the wall is thick, so testing only the end of the move
        // could miss it.
        Walk(unit, new(60, 0, 0), 30);
        Assert.True(unit.Transform.Position.X < 4.11f);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.45f, false)]
    public void It_takes_steps_up_to_its_step_height(float height, bool climbs)
    {
        // The step begins at x = 3, and 70 frames at 4 m/s cover 4.67 m: past 4 if it climbs,
        // stopped at 2.6 if not.
        _stage.Box("step", new(5, height / 2, 0), new(4, height, 4));
        var unit = _stage.Unit("unit", Vector3.Zero);
        Walk(unit, new(4, 0, 0), 70);
        Assert.Equal(climbs ? height : 0, unit.Transform.Position.Y, 2);
        Assert.Equal(climbs, unit.Transform.Position.X > 4);
    }

    [Fact]
    public void It_keeps_the_ground_up_and_down_a_staircase()
    {
        // Stair i begins at x = 2 + 0.35 * i and is 0.25 * (i + 1) high, so the eighth ends at
        // height 2. The boxes overlap and leave no gaps.
        for (var i = 0; i < 8; i++) _stage.Box("stair", new(2 + i * 0.35f + 2, (i + 1) * 0.125f, 0), new(4, (i + 1) * 0.25f, 3));
        var unit = _stage.Unit("unit", Vector3.Zero);
        // Finds the ground first, as the loop below counts each frame without it.
        Walk(unit, Vector3.Zero, 1);
        var framesInTheAir = 0;
        var highest = 0f;
        for (var i = 0; i < 200; i++)
        {
            // Up for 80 frames, 5.3 m, then 8 m back, which ends on the floor before the stairs.
            Walk(unit, new(i < 80 ? 4 : -4, 0, 0), 1);
            if (!unit.IsGrounded) framesInTheAir++;
            highest = MathF.Max(highest, unit.Transform.Position.Y);
        }

        Assert.Equal(2, highest, 2);
        Assert.Equal(0, unit.Transform.Position.Y, 2);
        Assert.Equal(0, framesInTheAir);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(45, true)]
    [InlineData(60, false)]
    public void It_climbs_slopes_up_to_its_limit_and_stands_on_them_without_creeping(float degrees, bool climbs)
    {
        _stage.Box("ramp", new(6, 0, 0), new(14, 1, 6), turn: Rotations.About(Vector3.UnitZ, degrees));
        var unit = _stage.Unit("unit", new(-6, 0, 0));
        var highest = 0f;
        for (var i = 0; i < 220; i++)
        {
            Walk(unit, new(4, 0, 0), 1);
            highest = MathF.Max(highest, unit.Transform.Position.Y);
        }

        Assert.Equal(climbs, highest > 2);
        var place = unit.Transform.Position;
        Walk(unit, Vector3.Zero, 300);
        // Only a unit that climbed is held to its place; on the steep ramp it may slide.
        Assert.True(!climbs || Vector3.Distance(place, unit.Transform.Position) < 0.001f);
    }

    [Fact]
    public void It_frees_itself_from_a_wall_that_it_was_put_into_unless_told_not_to()
    {
        _stage.Box("wall", new(5, 1.5f, 0), new(1, 3, 20));
        // The unit's middle is inside the wall, which begins at 4.5. Recovery takes it out on the
        // near side, to 4.5 - 0.4 = 4.1.
        var unit = _stage.Unit("unit", new(4.7f, 0, 0));
        unit.RecoversFromOverlap = false;
        unit.Move(Vector3.Zero);
        Assert.Equal(4.7f, unit.Transform.Position.X);
        unit.RecoversFromOverlap = true;
        unit.Move(Vector3.Zero);
        Assert.Equal(4.1f, unit.Transform.Position.X, 2);
    }

    [Theory]
    [InlineData(ArenaLayers.Player, true, false)]
    [InlineData(ArenaLayers.Player, false, true)]
    [InlineData(ArenaLayers.SkillUsing, true, true)]
    [InlineData(ArenaLayers.TransparentUnit, true, true)]
    public void Units_block_each_other_unless_layer_or_switch_lets_them_pass_but_walls_always_hold(
        string layer, bool detectsCollisions, bool passes)
    {
        _stage.Box("wall", new(6, 1.5f, 0), new(1, 3, 20));
        _stage.Unit("other", new(2, 0, 0));
        var unit = _stage.Unit("unit", Vector3.Zero, layer);
        unit.DetectsCollisions = detectsCollisions;
        Walk(unit, new(4, 0, 0), 120);
        // Blocked by the other unit it stops two radii before 2, at 1.2. If it passes, the wall's
        // face at 5.5 stops it at 5.1.
        Assert.Equal(passes ? 5.1f : 1.2f, unit.Transform.Position.X, 1);
    }

    [Fact]
    public void Entering_enemies_pass_a_gate_that_stops_everyone_else()
    {
        _stage.Box("gate", new(3, 2, 0), new(1, 4, 2), ArenaLayers.AreaCollider);
        var unit = _stage.Unit("unit", Vector3.Zero, ArenaLayers.TransparentUnit);
        Walk(unit, new(4, 0, 0), 90);
        Assert.True(unit.Transform.Position.X > 5);
        // The layer counts from the next move on: the gate that was just passed now stops the way
        // back at 3.5 + 0.4.
        unit.Object.Layer = _stage.World.Layers[ArenaLayers.Enemy];
        Walk(unit, new(-4, 0, 0), 90);
        Assert.Equal(3.9f, unit.Transform.Position.X, 2);
    }

    [Fact]
    public void Units_that_stand_in_each_other_part_gently_but_not_through_a_wall()
    {
        _stage.Box("wall", new(1, 1.5f, 0), new(1, 3, 20));
        var one = _stage.Unit("one", Vector3.Zero);
        var other = _stage.Unit("other", new(0.05f, 0, 0));
        _stage.Step();
        // Far less than the 0.8 m they need in the end: they part over several steps, not in one
        // jump.
        Assert.True(other.Transform.Position.X - one.Transform.Position.X < 0.2f);
        _stage.Step(60);
        Assert.Equal(0.8f, Vector3.Distance(one.Transform.Position, other.Transform.Position), 2);
        // The wall's face at 0.5 leaves the other only up to 0.1, so the first unit has to make
        // most of the room.
        Assert.True(other.Transform.Position.X < 0.11f);
    }

    [Fact]
    public void It_pushes_loose_things_without_walking_into_them_or_squeezing_them_through_walls()
    {
        _stage.Box("wall", new(8, 2, 0), new(1, 4, 6));
        var crate = _stage.Crate("crate", new(3, 0.5f, 0), mass: 20);
        var unit = _stage.Unit("unit", Vector3.Zero);
        var deepest = 0f;
        for (var i = 0; i < 240; i++)
        {
            Walk(unit, new(5, 0, 0), 1);
            _stage.Step();
            // The unit's front edge minus the crate's near side: positive when they overlap.
            deepest = MathF.Max(deepest, unit.Transform.Position.X + 0.4f - (crate.Transform.Position.X - 0.5f));
        }

        // The wall's face at 7.5 less half a crate lets it come to 7.
        Assert.InRange(crate.Transform.Position.X, 6.5f, 7.05f);
        Assert.True(deepest < 0.05f, $"{deepest} m deep");
        Assert.Equal(0.5f, crate.Transform.Position.Y, 1);
    }

    [Fact]
    public void Small_things_do_not_stop_it_and_roll_aside()
    {
        // Slightly off the unit's line, so that the push has a sideways part.
        var can = _stage.Crate("can", new(2, 0.1f, 0.05f), size: 0.2f, mass: 1);
        var unit = _stage.Unit("unit", Vector3.Zero);
        var fastest = 0f;
        for (var i = 0; i < 60; i++)
        {
            Walk(unit, new(5, 0, 0), 1);
            _stage.Step();
            fastest = MathF.Max(fastest, can.Velocity.Length());
            Assert.Equal(0, unit.Transform.Position.Y, 3);
        }

        // The full 60 * 5 / 60 = 5 m: the can has cost no distance. Its speed below shows that it
        // was pushed, but not shot away.
        Assert.Equal(5, unit.Transform.Position.X, 2);
        Assert.InRange(fastest, 0.5f, 15);
    }

    [Fact]
    public void It_does_not_stay_on_the_head_of_another()
    {
        _stage.Unit("other", Vector3.Zero);
        var unit = _stage.Unit("unit", new(0, 3, 0));
        for (var i = 0; i < 90; i++)
        {
            unit.MoveWithGravity(Vector3.Zero);
            _stage.Step();
        }

        // Gravity alone must bring it off the rounded head and down to the floor.
        Assert.Equal(0, unit.Transform.Position.Y, 2);
    }

    [Fact]
    public void A_crate_on_the_head_does_not_push_it_into_the_floor()
    {
        var unit = _stage.Unit("unit", Vector3.Zero);
        _stage.Crate("crate", new(0.1f, 3, 0), mass: 200);
        for (var i = 0; i < 120; i++)
        {
            Walk(unit, Vector3.Zero, 1);
            _stage.Step();
            // Checked after each step, since a brief dip under the heavy crate would be gone by
            // the end.
            Assert.Equal(0, unit.Transform.Position.Y, 3);
        }
    }

    [Fact]
    public void What_rests_on_it_falls_when_it_lets_everything_pass()
    {
        var unit = _stage.Unit("unit", Vector3.Zero);
        var crate = _stage.Crate("crate", new(0, 2.4f, 0));
        _stage.Step(60);
        Assert.InRange(crate.Transform.Position.Y, 2.2f, 2.4f);

        unit.DetectsCollisions = false;
        // Time for the crate to fall through the unit and come to rest on the floor, with its
        // middle at half its size.
        _stage.Step(90);
        Assert.InRange(crate.Transform.Position.Y, 0.4f, 0.6f);
    }

    [Fact]
    public void Thousands_of_moves_among_tilted_and_upright_boxes_never_end_inside_one_or_below_the_floor()
    {
        var random = new Random(5);
        float Any(float from, float to) => from + (to - from) * random.NextSingle();
        for (var i = 0; i < 150; i++)
        {
            // Every fourth box is tilted; of the others, those with an index divisible by three
            // are turned about the vertical and the rest stay aligned with the axes.
            var tilt = i % 4 == 0 ? Rotations.Euler(Any(10, 70), Any(0, 360), 0) : Rotations.Euler(0, i % 3 == 0 ? Any(0, 90) : 0, 0);
            _stage.Box("box", new(Any(-14, 14), Any(0, 1.5f), Any(-14, 14)), new(Any(0.5f, 3), Any(0.2f, 3), Any(0.5f, 3)), turn: tilt);
        }

        for (var side = 0; side < 4; side++)
        {
            var turn = Rotations.Euler(0, side * 90, 0);
            // Four walls with their inner faces 15 m from the middle keep the units on the floor.
            _stage.Box("edge", turn.Forward() * 15.5f + new Vector3(0, 3, 0), new(32, 8, 1), turn: turn);
        }

        var units = Enumerable.Range(0, 10).Select(_ => _stage.Unit("unit", new(Any(-12, 12), 4, Any(-12, 12)))).ToList();
        var ways = new Vector3[units.Count];
        var found = new Collider[1];
        for (var i = 0; i < 20_000; i++)
        {
            var (unit, which) = (units[i % units.Count], i % units.Count);
            // A unit keeps its way for about 40 moves. Most ways are 0.1 m a call, one in twenty a
            // whole metre, to try long moves as well.
            if (random.Next(40) == 0) ways[which] = Angles.DirectionOf(Any(0, 360)) * (random.Next(20) == 0 ? 1 : 0.1f);
            unit.Move(ways[which] + new Vector3(0, -0.15f, 0));
            var place = unit.Transform.Position;
            Assert.True(place.Y > -0.01f, $"move {i} fell to {place}");
            // The sphere is 0.011 m smaller than the unit's radius, so touching a box is allowed
            // and being inside is not. The mask leaves other units out, and room for one collider
            // is enough to know.
            var isInside = _stage.Physics.OverlapSphere(unit.WorldCenter, 0.389f, _stage.Mask(ArenaLayers.Stage), found) > 0;
            Assert.False(isInside, $"move {i} ended in a box at {place}");
        }
    }

    private static void Walk(CharacterController unit, Vector3 speed, int frames)
    {
        // Speed is in metres per second at 60 frames a second. The 0.05 m downwards lets a
        // standing unit find its ground in each call.
        for (var i = 0; i < frames; i++) unit.Move(speed / 60 + new Vector3(0, -0.05f, 0));
    }
}
