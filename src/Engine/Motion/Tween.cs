namespace Arena.Engine.Motion;

/// <summary>A value on its way. Set it up in one line, then keep it only if it may have to be ended early.</summary>
public sealed class Tween
{
    private readonly object? _target;
    private readonly float _duration;
    private readonly Action<float> _apply;
    private Func<float, float> _ease = Maths.Ease.OutQuad;
    private Action? _completed;
    private float _delay;
    private float _time;
    private int _passes = 1;
    private bool _isUnscaled;
    private bool _isYoyo;

    internal Tween(object? target, float duration, Action<float> apply)
    {
        _target = target;
        _duration = Math.Max(0, duration);
        _apply = apply;
    }

    public bool IsPlaying { get; private set; } = true;
    public bool IsPaused { get; set; }

    public Tween Ease(Func<float, float> ease)
    {
        _ease = ease;
        return this;
    }

    public Tween Ease(Curve curve) => Ease(Maths.Ease.By(curve));

    public Tween Delay(float seconds)
    {
        _delay = seconds;
        return this;
    }

    /// <summary>Runs in real time, also while the game is paused.</summary>
    public Tween Unscaled()
    {
        _isUnscaled = true;
        return this;
    }

    /// <summary>Repeats; -1 means for ever. With <paramref name="thereAndBack"/> every second pass goes backwards.</summary>
    public Tween Loop(int passes = -1, bool thereAndBack = false)
    {
        _passes = passes;
        _isYoyo = thereAndBack;
        return this;
    }

    public Tween OnComplete(Action completed)
    {
        _completed += completed;
        return this;
    }

    /// <summary>Ends here and keeps the value that was reached.</summary>
    public void Kill() => IsPlaying = false;

    /// <summary>Ends with the value of the end. Nobody is called.</summary>
    public void Complete()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        if (IsTargetThere) _apply(_ease(_isYoyo && _passes % 2 == 0 ? 0 : 1));
    }

    public override string ToString() => _target is null ? "Tween" : $"Tween of {_target}";

    internal void Step(float scaled, float unscaled)
    {
        if (!IsTargetThere) Kill();
        if (!IsPlaying || IsPaused) return;
        _time += _isUnscaled ? unscaled : scaled;
        if (_time < _delay) return;
        var passed = (_time - _delay) / _duration;
        if (_duration == 0 || _passes >= 0 && passed >= _passes)
        {
            Complete();
            _completed?.Invoke();
            return;
        }

        var pass = MathF.Floor(passed);
        var share = passed - pass;
        _apply(_ease(_isYoyo && pass % 2 == 1 ? 1 - share : share));
    }

    private bool IsTargetThere => _target is null || Life.IsAlive(_target);
}
