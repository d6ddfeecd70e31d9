namespace Arena.Engine.Loop;

/// <summary>
/// All time of the game. Scaled time drives the world, unscaled time the menus; the wall clock tells dates.
/// Only the loop turns it, so a test that steps the loop by hand turns every clock there is.
/// </summary>
public sealed class Clock(TimeProvider wall)
{
    private readonly long _start = wall.GetTimestamp();
    private float _timeScale = 1;
    private bool _isPaused;

    /// <summary>Number of the running frame, counted from 1.</summary>
    public long Frame { get; private set; }

    public double Time { get; private set; }
    public float DeltaTime { get; private set; }
    public double UnscaledTime { get; private set; }
    public float UnscaledDeltaTime { get; private set; }

    /// <summary>
    /// Seconds since the start as a stop watch counts them. Long frames are cut short before the other clocks see them, so only this one
    /// measures loading and stalls.
    /// </summary>
    public double RealTime => wall.GetElapsedTime(_start).TotalSeconds;

    /// <summary>Length of one physics step in scaled seconds.</summary>
    public float FixedDeltaTime { get; set; } = 1 / 60f;

    /// <summary>Scaled time of the running physics step.</summary>
    public double FixedTime { get; private set; }

    /// <summary>Outranks every scale: while set, the scale reads 0 whoever writes it, and scaled time stands still.</summary>
    public bool IsPaused
    {
        get => _isPaused || IsPlayerAway;
        set => _isPaused = value;
    }

    /// <summary>Pauses as well, and ends no other pause when he is back.</summary>
    public bool IsPlayerAway { get; set; }

    public float TimeScale
    {
        get => IsPaused ? 0 : _timeScale;
        set => _timeScale = Math.Max(0, value);
    }

    public DateTime UtcNow => wall.GetUtcNow().UtcDateTime;
    public DateTime Now => wall.GetLocalNow().DateTime;

    internal void BeginFrame(float seconds)
    {
        Frame++;
        UnscaledDeltaTime = seconds;
        UnscaledTime += seconds;
        DeltaTime = seconds * TimeScale;
        Time += DeltaTime;
    }

    internal void BeginFixedStep() => FixedTime += FixedDeltaTime;
}
