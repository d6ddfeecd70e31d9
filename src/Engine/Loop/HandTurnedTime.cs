namespace Arena.Engine.Loop;

/// <summary>A wall clock that stands still until somebody turns it.</summary>
public sealed class HandTurnedTime(DateTimeOffset start) : TimeProvider
{
    private DateTimeOffset _now = start;
    private TimeSpan _elapsed;

    public HandTurnedTime() : this(new DateTimeOffset(2030, 1, 1, 12, 0, 0, TimeSpan.Zero))
    {
    }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override DateTimeOffset GetUtcNow() => _now;
    public override long GetTimestamp() => _elapsed.Ticks;

    public void Advance(TimeSpan time)
    {
        _now += time;
        _elapsed += time;
    }

    /// <summary>Sets the date, as a player can. Nothing counts as elapsed.</summary>
    public void Set(DateTimeOffset now) => _now = now;
}
