/*
 * Pins when routines advance, end and clean up, measured in whole frames of the test world. Each
 * test starts small iterators, steps the world and checks either IsRunning or the order of entries
 * in _heard. Routines started through the world's Routines stand on their own, whereas those
 * started through a component are tied to its object. Start runs an iterator up to its first yield
 * before it returns, so the frames counted here are the steps after that.
 */
using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Tests.Routines;

public class RoutineTests
{
    private readonly TestWorld _test = new();
    private readonly List<string> _heard = [];

    /// <summary>
    /// Each row holds a label for the failure message, the object to yield and the steps until the
    /// routine is over. The test world advances 1/60 s a frame, so half a second takes 30. A wait
    /// of zero seconds still costs one frame, but an empty nested routine costs none, as it ends
    /// inside the start call.
    /// </summary>
    public static TheoryData<string, object?, int> Waits => new()
    {
        { "one frame", null, 1 },
        { "no seconds", Wait.Seconds(0), 1 },
        { "half a second", Wait.Seconds(0.5f), 30 },
        { "half a real second", Wait.RealSeconds(0.5f), 30 },
        { "a nested routine", Frames(2), 2 },
        { "a nested routine that ends at once", Frames(0), 0 },
        { "a physics step", Wait.PhysicsStep, 1 },
        { "the end of the frame", Wait.EndOfFrame, 1 },
    };

    [Theory]
    [MemberData(nameof(Waits))]
    public void A_wait_takes_its_frames(string what, object? wait, int frames)
    {
        var routine = Start(Once(wait));
        for (var frame = 0; frame < frames; frame++)
        {
            // Checking before each step catches a wait that ends too early, and the check after
            // the loop one that ends too late. With 0 frames the loop is skipped and the routine
            // must be over as soon as Start returns.
            Assert.True(routine.IsRunning, $"{what} was over after {frame} frames");
            _test.Step();
        }

        Assert.False(routine.IsRunning, $"{what} takes longer than {frames} frames");
    }

    [Fact]
    public void The_first_step_runs_inside_the_start_call_also_that_of_a_nested_routine()
    {
        Start(Outer());
        Assert.Equal(["outer", "inner"], _heard);
        // One step is enough for both: the inner routine ends and the outer one goes on in the
        // same frame, without losing one on the way back.
        _test.Step();
        Assert.Equal(["outer", "inner", "inner ends", "outer ends"], _heard);

        IEnumerator Outer()
        {
            _heard.Add("outer");
            yield return Inner();
            _heard.Add("outer ends");
        }

        IEnumerator Inner()
        {
            _heard.Add("inner");
            yield return null;
            _heard.Add("inner ends");
        }
    }

    [Fact]
    public void Scaled_waits_stand_still_while_the_game_is_paused_and_real_ones_go_on()
    {
        var scaled = Start(Once(Wait.Seconds(0.1f)));
        var real = Start(Once(Wait.RealSeconds(0.1f)));
        _test.World.Clock.IsPaused = true;
        // Setting the time scale must not lift the pause. The 60 frames that follow are ten times
        // what the scaled wait needs, so it would be over if any time had leaked through.
        _test.World.Clock.TimeScale = 1;
        _test.Step(60);
        Assert.True(scaled.IsRunning);
        Assert.False(real.IsRunning);

        _test.World.Clock.IsPaused = false;
        // The wait of 0.1 s has all its time left after the pause, and 6 frames of 1/60 s use it
        // up.
        _test.Step(6);
        Assert.False(scaled.IsRunning);
    }

    [Fact]
    public void Who_waits_for_another_goes_on_in_the_frame_in_which_it_ends_or_is_stopped()
    {
        var awaited = Start(Frames(3));
        // Frames(3) ends in the third step, and its waiter has to end in that very step, not one
        // later.
        var waiting = Start(Once(awaited));
        _test.Step(2);
        Assert.True(waiting.IsRunning);
        _test.Step();
        Assert.False(waiting.IsRunning);

        awaited = Start(Frames(100));
        waiting = Start(Once(awaited));
        awaited.Stop();
        // The waiter is only released by Stop and goes on in the next step, so whoever calls Stop
        // never has foreign code run in the middle of its own.
        Assert.True(waiting.IsRunning, "must not run inside the call that stops another");
        _test.Step();
        Assert.False(waiting.IsRunning);
    }

    [Fact]
    public void Stopping_abandons_what_was_yielded_but_not_what_was_started_on_its_own()
    {
        var independent = Start(Frames(5));
        var cleanedUp = false;
        var routine = Start(Outer());
        // Stopping the outer routine also disposes the iterator nested in it, which runs the
        // finally block. The routine called independent was merely waited for, so it keeps
        // running.
        routine.Stop();
        // Four steps are one fewer than Frames(5) needs, so independent can still be seen running.
        _test.Step(4);
        Assert.True(independent.IsRunning);
        Assert.True(cleanedUp);
        Assert.Empty(_heard);

        IEnumerator Outer()
        {
            yield return Inner();
            _heard.Add("went on");
        }

        IEnumerator Inner()
        {
            try
            {
                yield return independent;
                _heard.Add("went on");
            }
            finally
            {
                cleanedUp = true;
            }
        }
    }

    [Fact]
    public void A_routine_may_stop_and_replace_itself_in_its_own_step()
    {
        Routine? current = null;
        current = Start(First());
        _test.Step(5);
        Assert.Equal(["first", "second starts", "first runs on", "first cleans up", "second"], _heard);

        IEnumerator First()
        {
            try
            {
                yield return null;
                _heard.Add("first");
                // A routine can't be disposed while its own code is executing, so Stop only marks
                // it. The code runs on to the next yield, and there the finally block runs instead
                // of a resumption.
                current!.Stop();
                // Second runs its first step inside this call, which puts "second starts" before
                // "first runs on".
                current = Start(Second());
                _heard.Add("first runs on");
                yield return null;
                _heard.Add("first is resumed");
            }
            finally
            {
                _heard.Add("first cleans up");
            }
        }

        IEnumerator Second()
        {
            _heard.Add("second starts");
            yield return null;
            _heard.Add("second");
        }
    }

    [Fact]
    public void Switching_an_object_off_ends_its_routines_and_it_starts_no_new_ones()
    {
        var owner = _test.Object("hero", new ScriptedComponent());
        var component = owner.Require<ScriptedComponent>();
        // StartRoutine returns null when the object is switched off, as the last assertion shows.
        // Here the object is still active, hence the exclamation mark.
        var own = component.StartRoutine(Frames(9))!;
        // Started through the world and not through the component, so no object's activity can end
        // it.
        var shared = Start(Frames(9));
        owner.SetActive(false);

        Assert.False(own.IsRunning);
        Assert.True(shared.IsRunning);
        Assert.Null(component.StartRoutine(Frames(1)));
    }

    [Fact]
    public void An_error_ends_only_its_routine_and_is_logged_with_its_owner()
    {
        var component = new ScriptedComponent();
        _test.Object("hero", component);
        // The awaited routine fails in the first step. Its waiter must be released as after a
        // normal end, or it would hang forever.
        var waiting = Start(Once(component.StartRoutine(Fail())));
        var unknown = Start(Once(42), "clock");
        _test.Step(2);

        Assert.False(waiting.IsRunning);
        Assert.IsType<InvalidOperationException>(unknown.Error);
        // The number 42 is refused before Fail gets past its first frame, so the line of the clock
        // comes first. A routine of a component is logged under its object and type, one of the
        // world under the name given to Start.
        Assert.Collection(_test.Log.Errors,
            line => Assert.StartsWith("clock: A routine can't wait for Int32", line),
            line => Assert.StartsWith("hero.ScriptedComponent: broken", line));

        static IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }
    }

    private Routine Start(IEnumerator steps, string name = "test") => _test.World.Routines.Start(steps, name);

    /// <summary>
    /// Yields exactly one thing, so the routine lasts as long as that wait. Null stands for one
    /// frame.
    /// </summary>
    private static IEnumerator Once(object? wait)
    {
        yield return wait;
    }

    /// <summary>
    /// Ends in the step whose number is count: with 2, the start call reaches the first yield, step
    /// one the second, and step two leaves the loop.
    /// </summary>
    private static IEnumerator Frames(int count)
    {
        for (var i = 0; i < count; i++) yield return null;
    }
}
