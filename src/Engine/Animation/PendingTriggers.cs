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

    /// <summary>Returns the latest of those with the highest priority and drops the others, which would cut it short.</summary>
    public Pending TakeWinner(AnimatorController controller)
    {
        var winner = _pending[0];
        foreach (var pending in _pending)
            if (PriorityOf(pending.Name, controller) >= PriorityOf(winner.Name, controller))
                winner = pending;
        _pending.Clear();
        return winner;
    }

    public void Clear() => _pending.Clear();

    /// <summary>A trigger that would not interrupt a playing move does not displace a pending one either.</summary>
    private static int PriorityOf(string trigger, AnimatorController controller) => trigger switch
    {
        AnimatorNames.StartRotate => 0,
        AnimatorNames.IdleStyle => 1,
        _ => controller.Find(trigger) is { IsPolite: true } ? 2 : 3,
    };
}
