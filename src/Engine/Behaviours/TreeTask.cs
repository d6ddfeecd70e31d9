namespace Arena.Engine.Behaviours;

public enum TreeStatus
{
    Inactive,
    Failure,
    Success,
    Running,
}

/// <summary>A step of a behaviour tree. It runs until it succeeds or fails, and may run again after that.</summary>
public abstract class TreeTask
{
    private World? _world;

    public TreeStatus Status { get; private set; }

    protected World World => _world ?? throw new InvalidOperationException($"{GetType().Name} is in no tree yet.");

    /// <summary>All tasks below this one.</summary>
    protected virtual IReadOnlyList<TreeTask> Children => [];

    /// <summary>Goes on, or begins anew once it has ended.</summary>
    public TreeStatus Run()
    {
        if (Status != TreeStatus.Running) OnStart();
        Status = OnUpdate();
        if (Status != TreeStatus.Running) OnEnd();
        return Status;
    }

    /// <summary>Ends it before its time, with everything below it.</summary>
    public void Abort()
    {
        if (Status != TreeStatus.Running) return;
        Status = TreeStatus.Inactive;
        for (var i = 0; i < Children.Count; i++) Children[i].Abort();
        OnEnd();
    }

    /// <summary>Sets the task's own settings back to their defaults.</summary>
    public virtual void OnReset()
    {
    }

    internal void Enter(World world)
    {
        _world = world;
        foreach (var child in Children) child.Enter(world);
    }

    internal void Hear(string eventName)
    {
        OnEvent(eventName);
        for (var i = 0; i < Children.Count; i++) Children[i].Hear(eventName);
    }

    protected virtual void OnStart()
    {
    }

    protected abstract TreeStatus OnUpdate();

    protected virtual void OnEnd()
    {
    }

    protected virtual void OnEvent(string eventName)
    {
    }
}
