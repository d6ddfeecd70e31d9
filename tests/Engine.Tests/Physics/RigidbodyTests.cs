/*
 * Checks how bodies fall, spin, take impulses, carry several colliders and stop at walls. A test
 * places its bodies, steps a number of frames at 60 to the second, and compares the outcome with
 * simple arithmetic. Resting places are compared loosely, because contacts settle only roughly;
 * the last test compares two runs exactly.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Physics;

public class RigidbodyTests
{
    private readonly PhysicsStage _stage = new();

    [Fact]
    public void A_body_falls_rests_and_turns_about_the_middle_of_its_collider()
    {
        _stage.Floor();
        // The collider's middle is 0.5 above the object's position, so the crate at rest has its
        // position at floor height.
        var crate = _stage.Put("crate", new(0, 2, 0), ArenaLayers.Default, new Rigidbody(), new BoxCollider { Center = new(0, 0.5f, 0) });
        _stage.Step(120);
        Assert.Equal(0, crate.Transform.Position.Y, 1);

        var weightless = new Rigidbody { UsesGravity = false, AngularVelocity = new(0, 0, 3) };
        var spun = _stage.Put("spun", new(10, 5, 0), ArenaLayers.Default, weightless, new BoxCollider { Center = new(0, 0.5f, 0) });
        // 63 frames at 3 radians a second make 3.15, about half a turn. The position swings from
        // 0.5 below the collider's middle to 0.5 above it, from 5 to 6, while the middle stays at
        // 5.5.
        _stage.Step(63);
        Assert.Equal(6, spun.Transform.Position.Y, 1);
        Assert.Equal(5.5f, spun.Get<BoxCollider>()!.WorldCenter.Y, 2);
    }

    [Fact]
    public void Several_solid_colliders_fall_as_one_body_and_its_triggers_go_along()
    {
        _stage.Floor();
        // Built by hand and not by Put, since the legs are children: the table is switched on only
        // when all of its parts are there.
        var table = new SceneObject(_stage.World, "table");
        table.Transform.Position = new(0, 3, 0);
        table.Add(new Rigidbody());
        table.Add(new BoxCollider { Size = new(2, 0.2f, 2) });
        table.Add(new SphereCollider { Radius = 2, IsTrigger = true });
        foreach (var (x, z) in new[] { (-0.9f, -0.9f), (-0.9f, 0.9f), (0.9f, -0.9f), (0.9f, 0.9f) })
        {
            var leg = new SceneObject(table, "leg");
            leg.Transform.LocalPosition = new(x, -0.5f, z);
            leg.Add(new BoxCollider { Size = new(0.2f, 1, 0.2f) });
        }

        table.SetActive(true);
        _stage.Step(120);
        // The legs reach 1 below the table's position, so it stands at 1. If the trigger of radius
        // 2 were solid, it would hold the table higher.
        Assert.Equal(1, table.Transform.Position.Y, 1);
        Assert.True(table.Transform.Up.Y > 0.999f);

        var found = new Collider[8];
        // Near the top of the trigger, which reaches up to 3, there is nothing else. The second
        // probe lies in a leg and in the trigger, hence 2.
        Assert.Equal(1, _stage.Physics.OverlapSphere(new(0, 2.9f, 0), 0.1f, LayerMask.All, found, Triggers.Include));
        Assert.Equal(2, _stage.Physics.OverlapSphere(new(0.9f, 0.5f, 0.9f), 0.05f, LayerMask.All, found, Triggers.Include));

        // With the top switched off, the legs must remain and follow the new place without a step.
        table.Get<BoxCollider>()!.IsEnabled = false;
        table.Transform.Position += new Vector3(5, 0, 0);
        Assert.Equal(1, _stage.Physics.OverlapSphere(new(5.9f, 0.5f, 0.9f), 0.05f, LayerMask.All, found));
    }

    [Fact]
    public void Impulses_act_at_once_by_mass_and_torque_for_one_step()
    {
        var body = _stage.Crate("crate", new(0, 5, 0), mass: 10);
        body.UsesGravity = false;
        body.AddImpulse(new(20, 0, 0));
        // 20 / 10 = 2, readable before any step.
        Assert.Equal(2, body.Velocity.X, 3);

        body.AddTorque(new(0, 100, 0));
        _stage.Step(2);
        var speed = body.AngularVelocity.Y;
        // A cube of mass 10 and side 1 has an inertia of 10 / 6, so a torque of 100 for 1/60
        // second gives a spin of 1. It must not grow in the next two steps.
        Assert.Equal(1, speed, 1);
        _stage.Step(2);
        Assert.Equal(speed, body.AngularVelocity.Y, 1);
    }

    [Fact]
    public void A_kinematic_body_moves_only_by_its_own_velocity_and_falls_when_let_go()
    {
        var body = _stage.Crate("weapon", new(0, 5, 0));
        body.Velocity = new(3, 0, 0);
        // Becoming kinematic drops the velocity given before, and the impulse that follows has no
        // effect, so the body stays exactly in place.
        body.IsKinematic = true;
        body.AddImpulse(new(50, 0, 0));
        _stage.Step(30);
        Assert.Equal(new(0, 5, 0), body.Transform.Position);

        body.Velocity = new(0, 1, 0);
        _stage.Step(30);
        Assert.Equal(5.5f, body.Transform.Position.Y, 3);

        // Half a second of free fall is about 1.2, which takes the body from 5.5 to about 4.3.
        body.IsKinematic = false;
        body.Velocity = Vector3.Zero;
        _stage.Step(30);
        Assert.True(body.Transform.Position.Y < 4.6f);
    }

    [Fact]
    public void A_body_keeps_what_it_was_given_while_switched_off_and_stays_where_it_is()
    {
        var body = _stage.Crate("loot", new(0, 5, 0), mass: 2);
        body.Object.SetActive(false);
        _stage.Step(30);
        Assert.Equal(5, body.Transform.Position.Y);

        body.Transform.Position = new(0, 8, 0);
        // Given while the body is off, the impulse must be kept: 6 / 2 = 3 is its velocity once it
        // is on.
        body.AddImpulse(new(0, 6, 0));
        body.Object.SetActive(true);
        Assert.Equal(3, body.Velocity.Y);
        _stage.Step(6);
        // Six frames are 0.1 second: 0.3 upwards, less about 0.05 for gravity.
        Assert.InRange(body.Transform.Position.Y, 8.2f, 8.3f);
    }

    [Theory]
    [InlineData(12)]
    [InlineData(80)]
    public void Small_fast_bodies_do_not_pass_through_walls(float speed)
    {
        // At 80 a ball covers 1.33 in a frame, far more than the wall's 0.2, so testing only where
        // it stands after each step would miss the wall.
        _stage.Box("thin", new(5, 1, 0), new(0.2f, 4, 40));
        var shots = new List<Rigidbody>();
        for (var i = 0; i < 20; i++)
        {
            var shot = new Rigidbody { UsesGravity = false, Velocity = new(speed, 0, 0) };
            // The starts differ by 0.03 so that the balls meet the wall at different points within
            // a step, and each has its own lane in z.
            _stage.Put("shot", new(i * 0.03f, 1, i - 10), ArenaLayers.Default, shot, new SphereCollider { Radius = 0.1f });
            shots.Add(shot);
        }

        _stage.Step(60);
        Assert.All(shots, shot => Assert.True(shot.Transform.Position.X < 5));
    }

    [Fact]
    public void A_part_of_a_body_moves_within_it_and_may_leave_it()
    {
        var body = _stage.Crate("body", new(0, 3, 0));
        // Keeps the body from falling, so that only the part's own moves change what is found.
        body.IsKinematic = true;
        var part = new SceneObject(body.Object, "part");
        var collider = part.Add<BoxCollider>();
        part.Transform.LocalPosition = new(2, 0, 0);
        Assert.Equal([collider], At(2));

        part.Transform.LocalPosition = new(6, 0, 0);
        Assert.Empty(At(2));
        Assert.Equal([collider], At(6));

        // The part keeps its place in the world when it leaves, so the body's move to 9 no longer
        // takes it along.
        part.SetParent(null);
        body.Transform.Position = new(0, 9, 0);
        _stage.Step();
        Assert.Equal([collider], At(6));
        Assert.Null(collider.Rigidbody);

        Collider[] At(float x)
        {
            var found = new Collider[4];
            // The query fills the array and its count cuts off the unused slots.
            return found[.._stage.Physics.OverlapSphere(new(x, 3, 0), 0.2f, LayerMask.All, found)];
        }
    }

    [Fact]
    public void What_rests_on_something_falls_when_it_goes_or_lets_it_pass()
    {
        var shelf = _stage.Box("shelf", new(0, 2, 0), new(3, 1, 3));
        var crate = _stage.Crate("crate", new(0, 3, 0));
        var sleeper = _stage.Crate("sleeper", new(1.2f, 3, 0), size: 0.5f);
        // Long enough for both to come to rest. The changes that follow must then set resting
        // bodies moving, though nothing pushes them.
        _stage.Step(200);
        Assert.Equal(3, crate.Transform.Position.Y, 1);

        crate.Object.Layer = _stage.World.Layers[ArenaLayers.TransparentUnit];
        // Only the crate's new layer passes through the shelf. The sleeper keeps its layer and
        // must stay at 2.75, the shelf's top at 2.5 plus half its size.
        _stage.Physics.Matrix.Set(crate.Object.Layer, shelf.Layer, collides: false);
        _stage.Step(30);
        Assert.True(crate.Transform.Position.Y < 2.5f);
        Assert.InRange(sleeper.Transform.Position.Y, 2.7f, 2.8f);

        shelf.IsEnabled = false;
        _stage.Step(30);
        Assert.True(sleeper.Transform.Position.Y < 2.5f);
    }

    [Fact]
    public void The_same_run_ends_in_exactly_the_same_places()
    {
        // Compared without tolerance. Each run has its own stage and its own random numbers from
        // the same seed, so nothing carries over.
        Assert.Equal(Run(), Run());

        static List<Vector3> Run()
        {
            var stage = new PhysicsStage();
            stage.Floor();
            var random = new Random(4);
            Vector3 Place(int i) => new(random.NextSingle() * 3, 1 + i, random.NextSingle() * 3);
            // ToList creates the crates once and before the first step. Left lazy, the query would
            // create new ones when it is read for the result.
            var crates = Enumerable.Range(0, 30).Select(i => stage.Crate("crate", Place(i))).ToList();
            var unit = stage.Unit("unit", new(-5, 0, 1));
            for (var i = 0; i < 400; i++)
            {
                // The unit walks towards the crates while they settle, so the comparison also
                // covers its moves among falling bodies.
                unit.Move(new(0.05f, -0.1f, 0));
                stage.Step();
            }

            return [.. crates.Select(crate => crate.Transform.Position), unit.Transform.Position];
        }
    }
}
