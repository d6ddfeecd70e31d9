using Arena.Engine.Scenes;

namespace Arena.Game.Foundation.Pools;

/// <summary>A thing that is used again and again instead of being made anew. It gets its services once, when it is made.</summary>
public abstract class PoolableElement : Component
{
    private IElementPool<PoolableElement>? _pool;

    public void InitPool(IElementPool<PoolableElement> pool) => _pool = pool;

    public void Activate() => Object.SetActive(true);
    public void Deactivate() => Object.SetActive(false);

    /// <summary>Back to where it came from. One that was placed by hand just disappears.</summary>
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
}
