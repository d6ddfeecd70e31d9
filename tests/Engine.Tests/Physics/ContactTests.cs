/*
 * Checks which beginnings and ends of contacts are told, to whom and in what order. A test builds
 * a small scene through PhysicsStage, steps it, and compares the shared list _heard with texts
 * such as "zone +ball", which a Listener writes as owner, sign and other. Where the whole list is
 * compared, a contact told twice, missed or told in another order fails the test. The test library
 * makes a new instance of the class for each test, so stage and list start fresh.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Engine.Tests.Physics;

public class ContactTests
{
    private readonly PhysicsStage _stage = new();
    private readonly List<string> _heard = [];

    /// <summary>
    /// Each read makes a new Listener, so that two objects don't share one component, while all of
    /// them write to the same list and so show the order across objects.
    /// </summary>
    private Listener Ear => new(_heard);

    [Fact]
    public void A_body_and_a_unit_enter_and_leave_a_trigger_and_both_sides_hear_it()
    {
        _stage.Floor();
        _stage.Trigger("zone", new(0, 1, 0), new(2, 2, 2), Ear);
        // Falls from 3 through the zone, which reaches from 0 to 2. With a radius of 0.3 it comes
        // to rest on the floor at a height of 0.3, hence the limit of 0.31 below.
        var ball = _stage.Put("ball", new(0, 3, 0), ArenaLayers.Default, new Rigidbody(), new SphereCollider { Radius = 0.3f }, Ear);
        _stage.Step(60);
        Assert.Equal(["zone +ball", "ball +zone", "ball +floor"], _heard);
        Assert.True(ball.Transform.Position.Y < 0.31f, "a trigger holds nothing up");

        ball.Destroy();
        // This step lets ends caused by the destruction be told before the list is cleared, so
        // that the second half hears only of the unit.
        _stage.Step();
        _heard.Clear();
        var unit = _stage.Unit("unit", new(-3, 0, 0));
        // 90 moves of 0.03 bring the unit from -3 to -0.3, well past the zone's side at -1. The
        // downward part keeps it pressed to the floor.
        for (var i = 0; i < 90; i++)
        {
            unit.Move(new(0.03f, -0.1f, 0));
            _stage.Step();
        }

        Assert.Equal(["zone +unit"], _heard);
        // Setting the place directly skips the sweep of Move, and one step must be enough to
        // notice that the unit is gone.
        unit.Transform.Position = new(-3, 0, 0);
        _stage.Step();
        Assert.Equal(["zone +unit", "zone -unit"], _heard);
    }

    [Fact]
    public void A_trigger_that_is_switched_on_over_a_unit_tells_in_the_same_frame()
    {
        var unit = _stage.Unit("unit", Vector3.Zero);
        var zone = _stage.Trigger("zone", new(0, 1, 0), new(2, 2, 2), Ear);
        zone.IsEnabled = false;
        _stage.Step(3);

        // Its update comes after the physics steps of the frame.
        _stage.Put("skill", Vector3.Zero, ArenaLayers.Default, new Once(() => zone.IsEnabled = true),
            new Once(() => _heard.Add("next hook")));
        _stage.Step();
        // The two hooks update one after the other, so the zone's entry standing first shows that
        // it was told while the first hook switched it on, not at a later physics step.
        Assert.Equal(["zone +unit", "next hook"], _heard);

        // A destroyed unit must still end its contact, and its name must still be readable when
        // that is told.
        unit.Object.Destroy();
        _stage.Step();
        Assert.Equal(["zone +unit", "next hook", "zone -unit"], _heard);
    }

    [Fact]
    public void What_a_listener_switches_off_hears_no_more_beginnings()
    {
        // Four wide, the trigger covers both units, so two beginnings are due at once. The first
        // one switches the object off, and the second must then be dropped.
        var zone = _stage.Trigger("shot", new(0, 1, 0), new(4, 2, 4));
        zone.Object.Add(new Listener(_heard) { AtFirst = () => zone.Object.SetActive(false) });
        _stage.Unit("one", new(-1, 0, 0));
        _stage.Unit("two", new(1, 0, 0));
        _stage.Step(3);
        // Counts only beginnings: ends may follow the switching off, and which unit comes first is
        // left open.
        Assert.Single(_heard, heard => heard.Contains('+'));
    }

    [Fact]
    public void A_trigger_on_a_unit_ignores_the_unit_and_hears_of_others_whatever_layer_it_is_on()
    {
        var hero = _stage.Unit("hero", Vector3.Zero, ArenaLayers.SkillUsing);
        hero.Object.Add(Ear);
        // The box reaches 1.5 to each side and so overlaps the hero's own controller too. A "hero
        // +hero" in the list would fail the test.
        hero.Object.Add(new BoxCollider { Size = new(3), IsTrigger = true });
        _stage.Unit("enemy", new(1, 0, 0));
        _stage.Unit("sleeper", new(0, 0, 1), ArenaLayers.TransparentUnit);
        _stage.Step(2);
        Assert.Equal(["hero +enemy", "hero +sleeper"], _heard.Order());
    }

    [Fact]
    public void Collisions_are_told_once_to_both_sides_and_end_when_one_is_switched_off()
    {
        var floor = _stage.Box("left", new(-2, -0.5f, 0), new(4, 1, 9));
        _stage.Box("right", new(2, -0.5f, 0), new(4, 1, 9));
        // The boxes meet at x = 0 and the crate spans 0.5 to 1.5, so it touches only the right
        // one. It lands before the other crate lands on it, which fixes the order of the list.
        _stage.Crate("crate", new(1, 1.2f, 0)).Object.Add(Ear);
        _stage.Crate("other", new(1, 2.5f, 0)).Object.Add(Ear);
        _stage.Step(120);
        Assert.Equal(["crate +right", "crate +other", "other +crate"], _heard);

        _heard.Clear();
        _stage.World.Objects.FindNamed("other")!.SetActive(false);
        // Nothing lies on the left box, so switching it off must add nothing. The other crate
        // hears its own end although its object is already off.
        floor.Object.SetActive(false);
        _stage.Step(2);
        Assert.Equal(["crate -other", "other -crate"], _heard);
    }

    [Fact]
    public void A_unit_collides_with_what_it_walks_into_and_lists_it_after_the_move()
    {
        _stage.Floor();
        _stage.Box("wall", new(2, 1, 0), new(1, 2, 4)).Object.Add(Ear);
        var unit = _stage.Unit("unit", Vector3.Zero);
        unit.Object.Add(Ear);

        // At a speed of 5 the 40 moves would cover 3.3, but the wall's side is at 1.5 and the
        // unit, 0.4 in radius, stops near 1.1. The way back leaves the wall clearly behind.
        void Walk(float speed)
        {
            for (var i = 0; i < 40; i++)
            {
                unit.Move(new(speed / 60, -0.1f, 0));
                _stage.Step();
            }
        }

        Walk(5);
        Assert.Equal(["floor", "wall"], unit.Touched.ToArray().Select(other => other.Object.Name).Order());
        Walk(-5);
        Assert.Equal(["floor"], unit.Touched.ToArray().Select(other => other.Object.Name));
        // The floor is touched through both walks but is told once: a contact that goes on does
        // not begin again.
        Assert.Equal(["unit +floor", "unit +wall", "wall +unit", "unit -wall", "wall -unit"], _heard);
    }

    [Fact]
    public void An_error_in_a_listener_is_logged_and_ends_nothing_else()
    {
        _stage.Unit("unit", Vector3.Zero);
        _stage.Trigger("zone", new(0, 1, 0), Vector3.One,
            new Listener(_heard) { AtFirst = () => throw new InvalidOperationException("oops") }, Ear);
        _stage.Step();
        // The throwing listener writes its entry before it throws, so the second entry is the
        // proof that Ear was still called after the error.
        Assert.Equal(["zone +unit", "zone +unit"], _heard);
        Assert.Contains("zone", Assert.Single(_stage.Log.Errors));
    }

    /// <summary>The library's own order differs from one process to the next, which two runs in one process can't show.</summary>
    [Fact]
    public void Contacts_of_the_same_step_begin_oldest_first_so_that_a_run_repeats_in_another_process()
    {
        _stage.Floor();
        var places = Enumerable.Range(0, 12).ToList();
        // All balls start 0.2 above their resting height and 1 apart, so they land in the same
        // step without touching each other. The expected order is that of their creation.
        foreach (var x in places)
            _stage.Put($"ball {x}", new(x, 0.5f, 0), ArenaLayers.Default, new Rigidbody(), new SphereCollider { Radius = 0.3f }, Ear);
        _stage.Step(30);
        Assert.Equal(places.Select(x => $"ball {x} +floor"), _heard);
    }

    /// <summary>
    /// Writes trigger and collision calls in the same form, so the list alone does not tell the two
    /// kinds apart.
    /// </summary>
    private sealed class Listener(List<string> heard) : Component, ITriggerListener, ICollisionListener
    {
        /// <summary>
        /// Runs once, at the first call of any kind, after that call has been written to the list.
        /// </summary>
        public Action? AtFirst { get; set; }

        public void OnTriggerEnter(Collider own, Collider other) => Hear('+', other);
        public void OnTriggerExit(Collider own, Collider other) => Hear('-', other);
        public void OnCollisionEnter(Collider own, Collider other) => Hear('+', other);
        public void OnCollisionExit(Collider own, Collider other) => Hear('-', other);

        private void Hear(char what, Collider other)
        {
            heard.Add($"{Object.Name} {what}{other.Object.Name}");
            var first = AtFirst;
            // Cleared before the call, so that an action which causes further calls, or throws, is
            // not run a second time.
            AtFirst = null;
            first?.Invoke();
        }
    }

    private sealed class Once(Action act) : Component, IUpdate
    {
        public void Update(float deltaTime)
        {
            // Switched off before acting, so that it stays a single run even if the action throws.
            IsEnabled = false;
            act();
        }
    }
}
