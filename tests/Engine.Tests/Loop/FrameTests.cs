/*
 * Checks the loop that drives a world: the order of work within a frame, the number of physics
 * steps per frame, the clock's scaled and unscaled time, and what happens when a system throws.
 * The tests advance a TestWorld by hand, with Step for frames of 1/60 s or Loop.Step for a chosen
 * length, and then read what was heard, counted or logged.
 */
using System.Collections;
using Arena.Engine.Composition;
using Arena.Engine.Loop;
using Arena.Engine.Routines;

namespace Arena.Engine.Tests.Loop;

public class FrameTests
{
    private readonly TestWorld _test = new();

    [Fact]
    public void A_frame_has_one_order()
    {
        var heard = new List<string>();
        var world = _test.World;
        // The capitalised entries in the expected list come from these phases; the others come
        // from components, services, routines and tasks in between.
        foreach (var phase in Enum.GetValues<LoopPhase>()) world.Loop.Add(phase, () => heard.Add(phase.ToString()));
        var container = new Container();
        container.Instance(new Service(heard)).AsInterfaces();
        world.Loop.Run(container);
        _test.Object("actor", new ScriptedComponent { Heard = heard });
        // The frame number changes with each frame, so this watch has something to report in the
        // one that is tested.
        world.Watches.EveryFrame(() => world.Clock.Frame, _ => heard.Add("watch"));
        world.Tweens.Play(null, 1, _ => heard.Add("tween"));
        world.Routines.Start(Waiting(null, "frame"));
        world.Routines.Start(Waiting(Wait.PhysicsStep, "physics"));
        world.Routines.Start(Waiting(Wait.EndOfFrame, "end"));
        world.Tasks.Run("task", async () =>
        {
            await world.Tasks.NextFrame();
            heard.Add("task");
            await world.Tasks.EndOfFrame();
            heard.Add("end task");
        });
        // Drops whatever was heard during the set-up, so that the list holds exactly one frame.
        heard.Clear();
        _test.Step();

        Assert.Equal(
            ["Input", "start", "fixed", "Physics", "routine physics", "Pointer", "tick", "update", "watch", "tween", "animate",
                "routine frame", "task", "late", "rig", "late tick", "Layout", "routine end", "end task", "Draw"],
            heard);
        Assert.Empty(_test.Log.Errors);

        IEnumerator Waiting(Wait? wait, string name)
        {
            yield return wait;
            heard.Add($"routine {name}");
        }
    }

    /// <summary>
    /// Sixty steps belong to a second. Frames of 0.0152 s add up to only 0.912 s, about 55 steps,
    /// yet a frame almost as long as a step gets a whole one. A stall of 5 s would owe 300 steps
    /// but gets at most 4.
    /// </summary>
    [Theory]
    [InlineData(1 / 60f, 60, 60)]
    [InlineData(0.0152f, 60, 60)]
    [InlineData(1 / 144f, 144, 60)]
    [InlineData(1 / 30f, 30, 60)]
    [InlineData(5f, 1, 4)]
    public void Physics_steps_keep_pace_with_scaled_time_but_never_race_after_a_stall(float seconds, int frames, int fixedSteps)
    {
        var actor = new ScriptedComponent();
        _test.Object("actor", actor);
        for (var i = 0; i < frames; i++) _test.World.Loop.Step(seconds);
        Assert.InRange(actor.Heard.Count(heard => heard == "fixed"), fixedSteps - 1, fixedSteps);
    }

    [Fact]
    public void Pausing_outranks_whoever_writes_the_time_scale()
    {
        var clock = _test.World.Clock;
        clock.TimeScale = 0.5f;
        _test.Step(2);
        // Two frames at half speed make 2/60 * 0.5 = 1/60 s.
        Assert.Equal(1 / 60.0, clock.Time, 5);
        clock.IsPaused = true;
        // The value is kept while paused but reads as 0 until neither IsPaused nor IsPlayerAway
        // holds.
        clock.TimeScale = 2;
        _test.Step(2);
        Assert.Equal(0, clock.TimeScale);
        Assert.Equal(1 / 60.0, clock.Time, 5);
        Assert.Equal(4 / 60.0, clock.UnscaledTime, 5);
        clock.IsPlayerAway = true;
        clock.IsPaused = false;
        Assert.Equal(0, clock.TimeScale);
        clock.IsPlayerAway = false;
        Assert.Equal(2, clock.TimeScale);
    }

    [Fact]
    public void A_system_that_fails_stops_nobody()
    {
        var drawn = 0;
        _test.World.Loop.Add(LoopPhase.Draw, () => throw new InvalidOperationException("no paint"));
        _test.World.Loop.Add(LoopPhase.Draw, () => drawn++);
        _test.Step();
        Assert.Equal(1, drawn);
        // The log names the class in which the failing callback was written.
        Assert.StartsWith("FrameTests: no paint", Assert.Single(_test.Log.Errors));
    }

    private sealed class Service(List<string> heard) : ITickable, ILateTickable
    {
        public void Tick() => heard.Add("tick");
        public void LateTick() => heard.Add("late tick");
    }
}
