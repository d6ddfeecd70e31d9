namespace Arena.Game.Foundation.Routines;

/// <summary>
/// A queue of routines that run one after the other. Owners keep one for each concern of theirs:
/// starting a routine replaces the one before it, stopping abandons whatever runs.
/// </summary>
public interface ICoroutineContainer
{
    /// <summary>The queue has run to its end.</summary>
    event Action? OnComplete;

    /// <summary>It was stopped while it was playing.</summary>
    event Action? OnStop;

    bool IsPlaying { get; }

    /// <summary>Drops what it holds and runs this now. A routine may replace itself this way.</summary>
    void Start(IEnumerator routine);

    /// <summary>Queues without starting.</summary>
    void Add(IEnumerator routine);

    /// <summary>Runs the queue. False when nothing was started.</summary>
    bool TryStart();

    /// <summary>Runs this after everything that is queued.</summary>
    void AppendAndStart(IEnumerator routine);

    void Stop();
}
