namespace Arena.Game.Foundation.Routines;

public sealed class CoroutineContainer : ICoroutineContainer
{
    private readonly ICoroutineRunner _runner;
    private readonly ILogger _logger;
    private readonly List<IEnumerator> _routines = [];
    private readonly Wait _takeBaseRoutine;

    // Works through the queue. Stays here when it fails, until somebody asks for something new.
    private Routine? _baseRoutine;

    public CoroutineContainer(ICoroutineRunner runner, ILogger logger)
    {
        _runner = runner;
        _logger = logger;
        _takeBaseRoutine = Wait.Self(routine => _baseRoutine = routine);
    }

    /// <summary>What runs in it goes on when its owner is switched off.</summary>
    public CoroutineContainer(World world) : this(new CoroutineRunnerRoot(world), world.Logger)
    {
    }

    public event Action? OnComplete;
    public event Action? OnStop;

    /// <summary>A routine has thrown. The error is in the log already.</summary>
    public event Action? OnFail;

    /// <summary>Also false when a routine failed, or when its runner was switched off.</summary>
    public bool IsPlaying => _baseRoutine is { IsRunning: true };

    public void Start(IEnumerator routine)
    {
        Stop();
        _routines.Add(routine);
        TryStart();
    }

    public void Add(IEnumerator routine)
    {
        if (_baseRoutine is { IsRunning: false }) Clear();
        _routines.Add(routine);
    }

    public void AppendAndStart(IEnumerator routine)
    {
        Add(routine);
        if (!IsPlaying) TryStart();
    }

    public bool TryStart()
    {
        if (IsPlaying)
        {
            _logger.Error("Attempt to start running routine");
            return false;
        }

        if (_baseRoutine is not null) Clear();
        if (_runner.IsExist() && _runner.StartCoroutine(BaseRoutine()) is not null) return true;
        _logger.Error("Attempt to start routine on disabled object");
        return false;
    }

    public void Stop()
    {
        var wasPlaying = IsPlaying;
        Clear();
        if (wasPlaying) OnStop?.Invoke();
    }

    private IEnumerator BaseRoutine()
    {
        yield return _takeBaseRoutine;
        var running = _baseRoutine;
        try
        {
            for (var i = 0; i < _routines.Count; i++) yield return _routines[i];
        }
        finally
        {
            if (running?.Error is not null) OnFail?.Invoke();
        }

        _baseRoutine = null;
        _routines.Clear();
        OnComplete?.Invoke();
    }

    private void Clear()
    {
        var running = _baseRoutine;
        _baseRoutine = null;
        _routines.Clear();
        if (running is not null && _runner.IsExist()) _runner.StopCoroutine(running);
    }
}
