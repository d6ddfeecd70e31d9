namespace Arena.Game.Foundation.Pools;

/// <summary>A pooled effect. Nothing is injected into it.</summary>
public abstract class AbstractPoolableElement : PooledComponent, ICoroutineRunner
{
    public Routine? StartCoroutine(IEnumerator routine) => StartRoutine(routine);
    public void StopCoroutine(Routine routine) => routine.Stop();
    public bool IsExist() => this.IsAlive();
}
