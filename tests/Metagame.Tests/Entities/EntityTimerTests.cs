using Arena.Common.Metagame.Entities;
using Timer = Arena.Common.Metagame.Entities.Timer;

namespace Arena.Common.Metagame.Tests.Entities;

public class EntityTimerTests : IDateTimeProvider
{
    private readonly TimerState _state = new();
    private readonly Timer _timer;

    public EntityTimerTests() => _timer = new(_state, this);

    public DateTime UtcNow { get; private set; } = new(2026, 3, 1, 23, 59, 30, DateTimeKind.Utc);

    [Fact]
    public void It_expires_at_its_finish_and_only_when_started()
    {
        Assert.False(_timer.IsStarted || _timer.IsExpired);
        _timer.Start(TimeSpan.FromHours(1));
        UtcNow += TimeSpan.FromMinutes(30);
        Assert.Equal((0.5f, false), (_timer.Progress, _timer.IsExpired));
        UtcNow += TimeSpan.FromMinutes(30);
        Assert.True(_timer.IsExpired);
        _timer.Stop();
        Assert.False(_timer.IsStarted || _timer.IsExpired);
        _timer.Start(TimeSpan.Zero);
        Assert.Equal((1f, true), (_timer.Progress, _timer.IsExpired));
    }

    [Fact]
    public void One_from_a_clock_that_was_ahead_counts_as_started_now()
    {
        _timer.Start(TimeSpan.FromHours(1));
        UtcNow -= TimeSpan.FromDays(400);
        Assert.Equal(TimeSpan.FromHours(1), _timer.RemainingTime);
        UtcNow += TimeSpan.FromHours(1);
        Assert.True(_timer.IsExpired);
    }

    [Fact]
    public void A_time_of_day_is_always_ahead()
    {
        _timer.RestartUntil(TimeSpan.Zero);
        Assert.Equal(TimeSpan.FromSeconds(30), _timer.Duration);
        UtcNow = _timer.FinishTime;
        _timer.RestartUntil(TimeSpan.Zero);
        Assert.Equal(TimeSpan.FromDays(1), _timer.Duration);
    }

    [Fact]
    public void A_duration_is_never_negative()
    {
        _timer.Start(TimeSpan.FromHours(1));
        _timer.ChangeDuration(TimeSpan.FromHours(2));
        Assert.Equal(TimeSpan.Zero, _timer.Duration);
        Assert.StartsWith("The value can't be negative",
            Assert.Throws<ArgumentException>(() => _timer.Restart(TimeSpan.FromSeconds(-1))).Message);
        _state.Duration = TimeSpan.FromSeconds(-1);
        Assert.Throws<ArgumentException>(() => new Timer(_state, this));
    }
}
