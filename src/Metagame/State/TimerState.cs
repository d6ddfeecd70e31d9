namespace Arena.Common.Metagame.State;

public sealed class TimerState
{
    /// <summary>Only games older than 0.3.0 used it; today the start time tells.</summary>
    public bool IsStarted { get; set; }

    /// <summary>Universal time; the smallest date for a timer that never started.</summary>
    public DateTime StartTime { get; set; }

    public TimeSpan Duration { get; set; }
}
