using System.Collections;
using Arena.Engine.Routines;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Routines;

namespace Arena.Game.Foundation.Pools;

/// <summary>A pooled effect. Nothing is injected into it, and its next user finds it as the template made it.</summary>
public abstract class AbstractPoolableElement : PooledComponent, ICoroutineRunner
{
    private EffectLooks _looks = null!;

    public Routine? StartCoroutine(IEnumerator routine) => StartRoutine(routine);
    public void StopCoroutine(Routine routine) => routine.Stop();
    public bool IsExist() => this.IsAlive();

    protected internal override void OnReturned() => _looks.Restore();

    private protected override void OnMade() => _looks = new(Object);
}
