/*
 * Stores only a start time and a duration and works out the rest from the current time on each
 * read. A start time of DateTime.MinValue means not started. Start, Restart and RestartUntil all
 * end in the same two writes, and Stop resets both values. ChangeDuration stops at zero and
 * doesn't move the start.
 */
namespace Arena.Common.Metagame.Entities;

public sealed class Timer : ITimer
{
    private readonly TimerState _state;
    private readonly IDateTimeProvider _dateTimeProvider;

    public Timer(TimerState state, IDateTimeProvider dateTimeProvider)
    {
        _state = AssertUtils.NotNull(state);
        _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);
        RequireNotNegative(state.Duration, nameof(Duration));
    }

    public DateTime StartTime
    {
        get
        {
            // The clock was ahead when the timer started, and it would run for as long as that.
            if (_state.StartTime > _dateTimeProvider.UtcNow) _state.StartTime = _dateTimeProvider.UtcNow;
            return _state.StartTime;
        }
    }

    public TimeSpan Duration => _state.Duration;
    public DateTime FinishTime => StartTime + Duration;
    public bool IsStarted => StartTime > DateTime.MinValue;
    /// <summary>
    /// A timer that never started has a hugely negative remaining time, so IsStarted must be
    /// checked too.
    /// </summary>
    public bool IsExpired => IsStarted && RemainingTime <= TimeSpan.Zero;
    public TimeSpan RemainingTime => FinishTime - _dateTimeProvider.UtcNow;

    /// <summary>
    /// With 4 of 10 hours left this is 0.6. A zero duration counts as done, which avoids dividing
    /// by zero, and late reads stay at 1.
    /// </summary>
    public float Progress =>
        Duration == TimeSpan.Zero ? 1f : Math.Min(1f, 1f - (float)(RemainingTime / Duration));

    public void Start(TimeSpan duration) => Restart(duration);

    public void Restart(TimeSpan duration)
    {
        RequireNotNegative(duration, nameof(duration));
        _state.StartTime = _dateTimeProvider.UtcNow;
        _state.Duration = duration;
    }

    /// <summary>Runs from now until the clock next shows this time of day.</summary>
    public void RestartUntil(TimeSpan utcTimeOfDay)
    {
        var now = _dateTimeProvider.UtcNow;
        var finish = now.Date + utcTimeOfDay;
        // At 10:00, a target of 09:00 gives 23 hours, and a target of exactly 10:00 gives a full
        // day, not zero.
        if (finish <= now) finish += TimeSpan.FromDays(1);
        Restart(finish - now);
    }

    public void Stop()
    {
        _state.StartTime = DateTime.MinValue;
        _state.Duration = TimeSpan.Zero;
    }

    /// <summary>Takes this much off the duration.</summary>
    public void ChangeDuration(TimeSpan value) =>
        _state.Duration = value < Duration ? Duration - value : TimeSpan.Zero;

    private static void RequireNotNegative(TimeSpan duration, string name) =>
        AssertUtils.IsValidArg(duration >= TimeSpan.Zero, name, "The value can't be negative");
}
