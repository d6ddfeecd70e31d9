using System.Collections;
using Arena.Engine.Routines;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Routines;

namespace Arena.Game.Foundation.Pools;

/// <summary>An effect that is used again and again. Nothing is injected into it.</summary>
public abstract class AbstractPoolableElement : Component, ICoroutineRunner
{
    private IElementPool<AbstractPoolableElement>? _pool;

    public void InitPool(IElementPool<AbstractPoolableElement> pool) => _pool = pool;

    public void Activate() => Object.SetActive(true);
    public void Deactivate() => Object.SetActive(false);

    public void ReturnElement()
    {
        if (!this.IsAlive()) return;
        _pool?.ReturnElement(this);
        Deactivate();
    }

    public Routine? StartCoroutine(IEnumerator routine) => StartRoutine(routine);
    public void StopCoroutine(Routine routine) => routine.Stop();
    public bool IsExist() => this.IsAlive();

    protected internal virtual void Subscribe()
    {
    }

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
