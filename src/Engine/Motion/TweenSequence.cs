namespace Arena.Engine.Motion;

/// <summary>Steps one after the other. Each tween is made when its turn comes, so it starts from where things are then.</summary>
public sealed class TweenSequence
{
    private readonly Tweens _tweens;
    private readonly object? _target;
    private readonly List<Func<Tween?>> _steps = [];
    private Tween? _current;
    private int _next;
    private int _passes = 1;
    private bool _isUnscaled;

    internal TweenSequence(Tweens tweens, object? target)
    {
        _tweens = tweens;
        _target = target;
    }

    public bool IsPlaying { get; private set; } = true;

    public TweenSequence Then(Func<Tween> tween)
    {
        _steps.Add(tween);
        return this;
    }

    public TweenSequence Then(Action action)
    {
        _steps.Add(() =>
        {
            action();
            return null;
        });
        return this;
    }

    public TweenSequence Wait(float seconds) => Then(() => _tweens.Play(_target, seconds, static _ => { }));

    public TweenSequence Loop(int passes = -1)
    {
        _passes = passes;
        return this;
    }

    public TweenSequence Unscaled()
    {
        _isUnscaled = true;
        return this;
    }

    /// <summary>Ends here and keeps the values that were reached.</summary>
    public void Kill()
    {
        IsPlaying = false;
        _current?.Kill();
    }

    /// <summary>Goes on when the running step has ended. Steps that take no time follow in the same frame.</summary>
    internal void Step()
    {
        if (_target is not null && !Scenes.Life.IsAlive(_target)) Kill();
        var begun = 0;
        while (IsPlaying && _current is not { IsPlaying: true })
        {
            if (_next == _steps.Count && !StartsAgain()) break;
            if (++begun > _steps.Count) break;
            _current = _steps[_next++]();
            if (_isUnscaled) _current?.Unscaled();
        }
    }

    private bool StartsAgain()
    {
        _next = 0;
        if (_passes > 0) _passes--;
        IsPlaying = _passes != 0 && _steps.Count > 0;
        return IsPlaying;
    }
}
