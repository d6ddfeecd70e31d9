namespace Arena.Engine.Motion;

/// <summary>Steps one after the other. Each tween is made when its turn comes, so it starts from where things are then.</summary>
public sealed class TweenSequence
{
    private readonly Tweens _tweens;
    private readonly object? _target;
    private readonly List<Step> _steps = [];
    private readonly List<Tween> _running = [];
    private Action? _completed;
    private int _next;
    private int _passes = 1;
    private bool _isUnscaled;

    internal TweenSequence(Tweens tweens, object? target)
    {
        _tweens = tweens;
        _target = target;
    }

    public bool IsPlaying { get; private set; } = true;

    /// <summary>A step of one tween, or of several that run side by side until the last has ended.</summary>
    public TweenSequence Then(params Func<Tween>[] tweens)
    {
        _steps.Add(new(tweens, null));
        return this;
    }

    public TweenSequence Then(Action action)
    {
        _steps.Add(new([], action));
        return this;
    }

    public TweenSequence Wait(float seconds) => Then(() => _tweens.Play(_target, seconds, static _ => { }));

    /// <summary>Repeats the whole sequence; -1 means for ever.</summary>
    public TweenSequence Loop(int passes = -1)
    {
        _passes = passes;
        return this;
    }

    /// <summary>Runs in real time, also while the game is paused.</summary>
    public TweenSequence Unscaled()
    {
        _isUnscaled = true;
        return this;
    }

    public TweenSequence OnComplete(Action completed)
    {
        _completed += completed;
        return this;
    }

    /// <summary>Ends here and keeps the values that were reached.</summary>
    public void Kill()
    {
        IsPlaying = false;
        foreach (var tween in _running) tween.Kill();
        _running.Clear();
    }

    /// <summary>Ends with the values of the end. Nobody is called.</summary>
    public void Complete()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        foreach (var tween in _running) tween.Complete();
        _running.Clear();
        if (!IsTargetThere) return;
        for (; _next < _steps.Count; _next++)
            foreach (var tween in _steps[_next].Tweens)
                tween().Complete();
    }

    public override string ToString() => _target is null ? "Tween sequence" : $"Tween sequence of {_target}";

    /// <summary>Goes on when the running step has ended. Steps that take no time follow in the same frame.</summary>
    internal void Advance()
    {
        if (!IsTargetThere) Kill();
        for (var begun = 0; IsPlaying && !IsStepRunning() && begun <= _steps.Count; begun++)
        {
            if (_next < _steps.Count) Begin(_steps[_next++]);
            else StartAgainOrEnd();
        }
    }

    private bool IsTargetThere => _target is null || Life.IsAlive(_target);

    private bool IsStepRunning()
    {
        foreach (var tween in _running)
            if (tween.IsPlaying)
                return true;
        _running.Clear();
        return false;
    }

    private void Begin(Step step)
    {
        step.Action?.Invoke();
        foreach (var make in step.Tweens)
        {
            var tween = make();
            if (_isUnscaled) tween.Unscaled();
            _running.Add(tween);
        }
    }

    private void StartAgainOrEnd()
    {
        _next = 0;
        if (_passes > 0) _passes--;
        if (_passes != 0 && _steps.Count > 0) return;
        IsPlaying = false;
        _completed?.Invoke();
    }

    private readonly record struct Step(Func<Tween>[] Tweens, Action? Action);
}
