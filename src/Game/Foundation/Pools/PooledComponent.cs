namespace Arena.Game.Foundation.Pools;

/// <summary>A thing that is used again and again instead of being made anew.</summary>
public abstract class PooledComponent : Component
{
    private PoolContainer? _pool;
    private ElementLooks _looks = null!;

    /// <summary>In its pool, waiting for the next user.</summary>
    internal bool IsIdle { get; set; }

    public void InitPool(PoolContainer pool)
    {
        _pool = pool;
        OnMade();
    }

    public void Activate() => Object.SetActive(true);
    public void Deactivate() => Object.SetActive(false);

    /// <summary>
    /// Back to where it came from. Does nothing when it is there already, so that its user and its own timer need not know of each other.
    /// One that was placed by hand just disappears.
    /// </summary>
    public void ReturnElement()
    {
        if (!this.IsAlive()) return;
        _pool?.ReturnElement(this);
        Deactivate();
    }

    /// <summary>After it was switched on for a new user.</summary>
    protected internal virtual void Subscribe()
    {
    }

    /// <summary>First thing on its return.</summary>
    protected internal virtual void Unsubscribe()
    {
    }

    protected internal virtual void OnRetrieved()
    {
    }

    protected internal virtual void OnReturned()
    {
    }

    /// <summary>Once, while it is still as its template made it.</summary>
    private protected virtual void OnMade() => _looks = new(Object);

    /// <summary>The next user finds it as it was made. Not before it has left its parent, whose size it would keep.</summary>
    internal virtual void OnParked() => _looks.Restore();
}
