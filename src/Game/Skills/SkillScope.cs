namespace Arena.Game.Skills;

/// <summary>
/// Owns what one use of a skill, or one step of it, changes on units. Closing it undoes everything, last change first.
/// A closed scope takes nothing, so a routine that runs on after an interruption leaves nothing behind.
/// </summary>
public sealed class SkillScope(World world)
{
    private readonly List<(int Id, Action Undo)> _changes = [];
    private int _lastId;

    /// <summary>A routine or a listener of this scope or of a child has thrown. The scope closes right afterwards.</summary>
    public event Action? Failed;

    public bool IsClosed { get; private set; }

    public ScopeHold Hold(IUnit unit, UnitAttribute attribute)
    {
        if (IsClosed) return default;
        unit.State.Attributes.Apply(attribute);
        return OnClose(() => unit.State.Attributes.Remove(attribute));
    }

    public ScopeHold SuspendGravity(IUnit unit) => Hold(unit, HoldKind.NoGravity);
    public ScopeHold SuspendRootMotion(IUnit unit) => Hold(unit, HoldKind.NoRootMotion);

    /// <summary>Puts the unit on the skill layer, where only walls and floors stop it.</summary>
    public ScopeHold PassThroughUnits(IUnit unit) => Hold(unit, HoldKind.PassThroughUnits);

    public ScopeHold DisableInput(IUnit unit) => Hold(unit, HoldKind.NoInput);

    /// <summary>Receives the events of the unit's clips.</summary>
    public ScopeHold Listen(IUnit unit, Action<string> listener)
    {
        if (IsClosed) return default;
        var animator = unit.Animator;
        var hold = default(ScopeHold);
        Action<string> guarded = eventName =>
        {
            try
            {
                // An earlier listener of the same event may have closed the scope.
                if (hold.IsActive) listener(eventName);
            }
            catch
            {
                Fail();
                throw;
            }
        };
        animator.RegisterAnimatorEvent(guarded);
        return hold = OnClose(() => animator.UnregisterAnimatorEvent(guarded));
    }

    /// <summary>
    /// Starts a routine beside the skill's own. The hold is active until the routine ends; releasing it stops the routine.
    /// </summary>
    public ScopeHold Run(IEnumerator routine)
    {
        if (IsClosed) return default;
        var container = new CoroutineContainer(world);
        var hold = OnClose(container.Stop);
        container.OnComplete += hold.Release;
        container.OnFail += Fail;
        container.Start(routine);
        return hold;
    }

    /// <summary>
    /// For every other change: runs once, on release or when the scope closes, and at once if it is closed already.
    /// Any unit may have been destroyed by then.
    /// </summary>
    public ScopeHold OnClose(Action undo)
    {
        if (IsClosed)
        {
            undo();
            return default;
        }

        _changes.Add((++_lastId, undo));
        return new(this, _lastId);
    }

    /// <summary>A scope for one step. It closes with this one at the latest, and its errors fail this one too.</summary>
    public SkillScope CreateChild()
    {
        var child = new SkillScope(world);
        child.Failed += Fail;
        child.OnClose(OnClose(child.Close).Release);
        return child;
    }

    public void Close()
    {
        IsClosed = true;
        while (_changes.Count > 0) Undo(_changes.Count - 1);
    }

    internal bool IsActive(int id) => IndexOf(id) >= 0;

    internal void Release(int id)
    {
        if (IndexOf(id) is >= 0 and var index) Undo(index);
    }

    private ScopeHold Hold(IUnit unit, HoldKind kind)
    {
        if (IsClosed) return default;
        unit.Holds.Add(kind);
        return OnClose(() => unit.Holds.Remove(kind));
    }

    private void Fail()
    {
        if (IsClosed) return;
        Failed?.Invoke();
        Close();
    }

    private void Undo(int index)
    {
        var undo = _changes[index].Undo;
        _changes.RemoveAt(index);
        try
        {
            undo();
        }
        catch (Exception error)
        {
            // The other changes must still be undone.
            world.Report(nameof(SkillScope), error);
        }
    }

    private int IndexOf(int id)
    {
        var index = _changes.Count - 1;
        while (index >= 0 && _changes[index].Id != id) index--;
        return index;
    }
}

/// <summary>One change of a scope, for ending it early. Releasing it twice, or releasing the default value, does nothing.</summary>
public readonly struct ScopeHold : IDisposable
{
    private readonly SkillScope? _scope;
    private readonly int _id;

    internal ScopeHold(SkillScope scope, int id) => (_scope, _id) = (scope, id);

    public bool IsActive => _scope?.IsActive(_id) == true;

    public void Release() => _scope?.Release(_id);

    void IDisposable.Dispose() => Release();
}
