/*
 * Tests countdown timers whose end dates are kept in a store and measured against a wall clock. A
 * TimerManager ties the timers to a World, whose loop drives them frame by frame, while the clock
 * is turned by hand. Time therefore has two sides, and Pass moves both together; tests that call
 * Advance or StepFrames directly move one of them on purpose. A second manager on the same store
 * and clock plays the part of a later run.
 */
using Arena.Engine.Loop;
using Arena.Engine.Storage;
using Arena.Game.Foundation.Timers;
using Timer = Arena.Game.Foundation.Timers.Timer;

namespace Arena.Game.Tests.Foundation;

public class TimerTests
{
    private readonly HandTurnedTime _wall = new();
    private readonly MemoryLogger _log = new();
    private readonly MemoryStore _store = new();
    private readonly World _world;
    private readonly TimerManager _timers;

    public TimerTests()
    {
        _world = new(new() { WallClock = _wall, Logger = _log });
        _timers = new(_world, _store);
    }

    [Fact]
    public void Counts_down_in_real_time_and_triggers_once()
    {
        var heard = new List<string>();
        var timer = new Timer(_timers, "Offer", 0, autoRegisterNextTrigger: false, autoStartTimer: false);
        timer.TimerUpdateAction += seconds => heard.Add($"{seconds}");
        timer.TimerTriggerAction += () => heard.Add("now");
        // Game time stands still, so the countdown has to come from the wall clock.
        _world.Clock.TimeScale = 0;

        timer.Start(TimeSpan.FromSeconds(3.5));
        Pass(seconds: 6);

        // Whole seconds left are reported as they change: 3.5 gives 3, 2 and 1, and the end is
        // told by the trigger instead of a 0. The 6 seconds run past the end to show that it does
        // not fire again.
        Assert.Equal(["3", "2", "1", "now"], heard);
        Assert.False(timer.IsStarted);
    }

    [Fact]
    public void Goes_on_from_where_an_earlier_run_left_it()
    {
        new Timer(_timers, "Offer", 0, false, false).Start(new TimeSpan(1, 2, 3, 5));
        _wall.Advance(TimeSpan.FromSeconds(1));

        var later = new Timer(new(new(new() { WallClock = _wall }), _store), "Offer", 0, false, false);
        // From 1 day 02:03:05 one second has gone. The format gets the hours within the day, 2 and
        // not 26.
        Assert.Equal("02:03:04", later.GetFormatedTime("{0:D2}:{1:D2}:{2:D2}"));
    }

    [Fact]
    public void A_timer_without_a_date_is_armed_when_it_is_to_go_on()
    {
        var timer = new Timer(_timers, "Gift", 60, autoRegisterNextTrigger: true, autoStartTimer: true);
        Assert.Equal(60, timer.Seconds);

        // One second past the end the timer has been armed for another 60, so about 59 are left.
        Pass(seconds: 61);
        Assert.True(timer.IsStarted);
        Assert.InRange(timer.Seconds, 58, 60);
    }

    [Fact]
    public void A_date_from_a_clock_that_was_ahead_is_set_anew()
    {
        _ = new Timer(_timers, "Gift", 60, autoRegisterNextTrigger: true, autoStartTimer: false);
        // Seen from the new time, the stored date lies 400 days and 60 seconds ahead, far more
        // than the interval of 60, so it must be replaced.
        _wall.Advance(TimeSpan.FromDays(-400));
        Assert.Equal(60, new Timer(_timers, "Gift", 60, autoRegisterNextTrigger: true, autoStartTimer: false).Seconds);
    }

    /// <summary>An offer whose timer fires early counts as running still, so its screen asks for a further timer.</summary>
    [Fact]
    public void A_timer_that_is_made_anew_at_its_trigger_waits_for_the_next_second()
    {
        var count = 0;
        Renew();

        _world.Loop.StepFrames(30);
        // Half a second of frames leaves room for one renewal at most. If a renewed timer fired
        // within the same pass, Renew would call itself again and again until its guard at 100
        // ends it, and this count would fail.
        Assert.InRange(count, 1, 2);

        void Renew()
        {
            if (++count > 100) return;
            var timer = new Timer(_timers, "Offer", 0, false, false);
            timer.TimerTriggerAction += () =>
            {
                timer.Stop();
                Renew();
            };
            timer.Start(TimeSpan.FromSeconds(0.5));
        }
    }

    [Fact]
    public void Who_is_stopped_by_another_in_the_same_pass_stays_silent()
    {
        var isHeard = false;
        var first = new Timer(_timers, "first", 0, false, false);
        var second = new Timer(_timers, "second", 0, false, false);
        // Both timers fall due in the same pass and the first is handled first, so the second must
        // be checked again just before it triggers.
        first.TimerTriggerAction += second.Stop;
        second.TimerTriggerAction += () => isHeard = true;
        first.Start(TimeSpan.FromSeconds(2.5));
        second.Start(TimeSpan.FromSeconds(2.5));

        Pass(seconds: 4);

        Assert.False(isHeard);
    }

    /// <summary>
    /// Plays real time at 60 frames a second, so 6 seconds are 360 frames. The clock moves before
    /// the frame, so that the frame already sees the new time.
    /// </summary>
    private void Pass(int seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            _wall.Advance(TimeSpan.FromSeconds(1 / 60.0));
            _world.Loop.StepFrames(1);
        }
    }
}
