/*
 * Gives phases their shared part: one-time preparation, a progress value and the events a level
 * loop listens to. A subclass supplies the steps in OnPrepare, starts in Enter and reports through
 * SetProgress, TellNextWave and CompletePhase.
 */
using Arena.Game.Levels.Schemes;

namespace Arena.Game.Levels.Loop;

public abstract class AbstractPhase<TConfig>(TConfig config) : IPhase where TConfig : IPhaseConfig
{
    private readonly ReactiveProperty<float> _progress = new(0);

    public event Action? OnComplete;
    public event Action? OnNextWave;

    public abstract float ImpactToProgress { get; }
    public IReadOnlyReactiveProperty<float> Progress => _progress;

    protected bool IsPrepared { get; private set; }
    protected TConfig Config => config;

    /// <summary>Does its work only the first time.</summary>
    public IEnumerator Prepare()
    {
        if (IsPrepared) yield break;
        // Set before the steps run, because the level loop calls Prepare for all phases at first
        // and again before each Enter; the second call must yield nothing.
        IsPrepared = true;
        var steps = OnPrepare();
        // Ending the coroutine early disposes the steps too, so their finally blocks run. A
        // PrepareResponse is passed on as null.
        using (steps as IDisposable)
            while (steps.MoveNext())
                yield return steps.Current is PrepareResponse ? null : steps.Current;
    }

    public abstract IEnumerator Clear();
    public abstract void Enter();

    public virtual void Exit()
    {
    }

    protected abstract IEnumerator OnPrepare();

    protected void SetProgress(float progress) => _progress.Value = progress;
    protected void CompletePhase() => OnComplete?.Invoke();
    protected void TellNextWave() => OnNextWave?.Invoke();
}
