namespace Arena.Engine.Animation;

/// <summary>Triggers that were set and not yet used, in the order in which they were set last.</summary>
internal sealed class PendingTriggers
{
    public readonly record struct Pending(string Name, double SetAt);

    private readonly List<Pending> _pending = [];

    public bool Any => _pending.Count > 0;

    public void Set(string name, double now)
    {
        Reset(AnimatorParameters.IdOf(name));
        _pending.Add(new(name, now));
    }

    public void Reset(int id)
    {
        for (var i = _pending.Count - 1; i >= 0; i--)
            if (AnimatorParameters.IdOf(_pending[i].Name) == id)
                _pending.RemoveAt(i);
    }

    /// <summary>True when the trigger was set.</summary>
    public bool Take(string name)
    {
        var count = _pending.Count;
        if (count > 0) Reset(AnimatorParameters.IdOf(name));
        return _pending.Count < count;
    }

    /// <summary>The last one that was set. The others are forgotten: an older wish must not end a newer one.</summary>
    public Pending TakeLast()
    {
        var last = _pending[^1];
        _pending.Clear();
        return last;
    }

    public void Clear() => _pending.Clear();
}
