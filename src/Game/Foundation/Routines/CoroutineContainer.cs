using System.Collections;
using Arena.Engine;
using Arena.Engine.Logging;
using Arena.Engine.Routines;

namespace Arena.Game.Foundation.Routines;

public sealed class CoroutineContainer(ICoroutineRunner runner, ILogger logger) : ICoroutineContainer
{
    private readonly List<IEnumerator> _routines = [];
    private Routine? _baseRoutine;
    private bool _isPLaying;

    // Grows with every start and stop: a driving routine of an older run has nothing more to say.
    private int _run;

    /// <summary>What runs in it goes on when its owner is switched off.</summary>
    public CoroutineContainer(World world) : this(new CoroutineRunnerRoot(world), world.Logger)
    {
    }

    public event Action? OnComplete;
    public event Action? OnStop;

    /// <summary>Also false when a routine failed, or when its runner was switched off.</summary>
    public bool IsPlaying => _isPLaying && _baseRoutine is not { IsRunning: false };

    public void Start(IEnumerator routine)
    {
        Stop();
        _routines.Add(routine);
        TryStart();
    }

    public void Add(IEnumerator routine)
    {
        ForgetFailedRun();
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
            logger.Error("Attempt to start running routine");
            return false;
        }

        ForgetFailedRun();
        var run = ++_run;
        _isPLaying = true;
        _baseRoutine = null;
        var started = runner.IsExist() ? runner.StartCoroutine(BaseRoutine(run)) : null;
        if (run != _run)
        {
            // Its very first step has stopped or replaced it.
            started?.Stop();
            return true;
        }

        _baseRoutine = started;
        if (started is not null) return true;
        _isPLaying = false;
        logger.Error("Attempt to start routine on disabled object");
        return false;
    }

    public void Stop()
    {
        var wasPlaying = IsPlaying;
        Clear();
        if (wasPlaying) OnStop?.Invoke();
    }

    private IEnumerator BaseRoutine(int run)
    {
        for (var i = 0; run == _run && i < _routines.Count; i++) yield return _routines[i];
        if (run != _run) yield break;
        _isPLaying = false;
        _routines.Clear();
        OnComplete?.Invoke();
    }

    private void ForgetFailedRun()
    {
        if (_isPLaying && !IsPlaying) Clear();
    }

    private void Clear()
    {
        _run++;
        _isPLaying = false;
        _routines.Clear();
        var running = _baseRoutine;
        _baseRoutine = null;
        if (running is not null && runner.IsExist()) runner.StopCoroutine(running);
    }
}
