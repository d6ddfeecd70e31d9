namespace Arena.Game.Levels.Loop;

/// <summary>Plays phases one after the other and weighs their progress.</summary>
public abstract class AbstractLevelLoop(IReadOnlyList<IPhase> phases, World world) : ILevelLoop
{
    private readonly ReactiveProperty<float> _progress = new(0);
    private readonly List<IDisposable> _phaseListeners = [];
    private readonly CoroutineContainer _phaseStarter = new(world);
    private float _phasesMaxProgress;
    private int _phaseIndex;

    public event Action? OnComplete;
    public event Action? OnNextWave;

    public IReadOnlyReactiveProperty<float> Progress => _progress;
    public double LevelStartTime { get; private set; }

    public IEnumerator Prepare()
    {
        _phasesMaxProgress = phases.Sum(phase => phase.ImpactToProgress);
        foreach (var phase in phases) phase.Progress.Subscribe(_ => UpdateProgress()).AddTo(_phaseListeners);
        yield return OnPrepare();
        foreach (var phase in phases) yield return phase.Prepare();
    }

    public void PLay()
    {
        LevelStartTime = world.Clock.RealTime;
        _phaseIndex = 0;
        _phaseStarter.Start(StartPhase());
    }

    public IEnumerator Clear()
    {
        _phaseStarter.Stop();

        // Clearing takes some frames: a phase that ends meanwhile must not bring the next one.
        if (_phaseIndex < phases.Count) StopListening(phases[_phaseIndex]);
        foreach (var listener in _phaseListeners) listener.Dispose();
        _phaseListeners.Clear();
        foreach (var phase in phases) yield return phase.Clear();
        yield return OnClear();
    }

    /// <summary>Runs before the phases are prepared.</summary>
    protected virtual IEnumerator OnPrepare()
    {
        yield return null;
    }

    /// <summary>Runs after the phases are cleared.</summary>
    protected virtual IEnumerator OnClear()
    {
        yield return null;
    }

    private IEnumerator StartPhase()
    {
        if (_phaseIndex < phases.Count)
        {
            var phase = phases[_phaseIndex];
            yield return phase.Prepare();
            phase.OnComplete += PhaseCompleted;
            phase.OnNextWave += NextWave;
            phase.Enter();
            yield break;
        }

        // The last enemy may fall while there is no listener, for example while the respawn popup is open.
        while (OnComplete is null) yield return null;
        OnComplete();
    }

    private void PhaseCompleted()
    {
        var phase = phases[_phaseIndex];
        StopListening(phase);
        phase.Exit();
        _phaseIndex++;
        _phaseStarter.Start(StartPhase());
    }

    private void StopListening(IPhase phase)
    {
        phase.OnComplete -= PhaseCompleted;
        phase.OnNextWave -= NextWave;
    }

    private void NextWave() => OnNextWave?.Invoke();

    private void UpdateProgress() =>
        _progress.Value = _phasesMaxProgress <= 0
            ? 0
            : phases.Sum(phase => phase.Progress.Value * phase.ImpactToProgress) / _phasesMaxProgress;
}
