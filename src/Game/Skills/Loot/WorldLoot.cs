using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Loot;

/// <summary>Seconds in which a piece flies, lies and is drawn in.</summary>
public readonly record struct LootCycle(float Throw, float Rest, float Collect);

/// <summary>One piece of loot: it bursts out, falls, lies for a moment and flies to whoever earned it.</summary>
public sealed class WorldLoot : PoolableElement
{
    private const float ArrivalDistance = 0.3f;

    private Transform? _target;
    private Vector3 _targetOffset;
    private LootCycle _cycle;
    private Routine? _life;

    /// <summary>Height above the target, for a target of size 1.</summary>
    public float TargetVerticalOffset { get; set; }

    public Action? EmitEvent { get; set; }
    public Action? CollectEvent { get; set; }

    private Vector3 CollectPoint => _target.IsAlive()
        ? _target.Position + _targetOffset + Vector3.UnitY * (TargetVerticalOffset * _target.LocalScale.Y)
        : Vector3.Zero;

    public void Throw(Transform target, Vector3 targetOffset, Vector3 force, LootCycle durationOfStages)
    {
        (_target, _targetOffset, _cycle) = (target, targetOffset, durationOfStages);
        var body = Object.Require<Rigidbody>();
        body.Velocity = Vector3.Zero;
        body.AddImpulse(force);
        _life?.Stop();
        _life = StartRoutine(Live());
    }

    public void Collect()
    {
        if (!Object.IsActive) return;
        CollectEvent?.Invoke();
        ReturnElement();
    }

    private IEnumerator Live()
    {
        EmitEvent?.Invoke();
        yield return Wait.Seconds(_cycle.Throw);
        yield return Wait.Seconds(_cycle.Rest);
        yield return World.StartLerp(_cycle.Collect, ComeCloser);
        Collect();
    }

    /// <summary>Faster and faster: each frame covers a larger share of what is left.</summary>
    private void ComeCloser(float share)
    {
        Transform.Position = Vector3.Lerp(Transform.Position, CollectPoint, share);
        if (Vector3.Distance(Transform.Position, CollectPoint) <= ArrivalDistance) Collect();
    }
}
