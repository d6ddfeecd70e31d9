namespace Arena.Common.Metagame.Entities;

/// <summary>A saved countdown. Nothing ticks, so it also runs while the game is closed.</summary>
public interface ITimer
{
    /// <summary>False for a timer that never started.</summary>
    bool IsExpired { get; }

    bool IsStarted { get; }
    void Start(TimeSpan duration);

    /// <summary>Negative once the time is up.</summary>
    TimeSpan RemainingTime { get; }

    float Progress { get; }
}
