using System.Runtime.CompilerServices;
using Jitter2.Collision;

namespace Arena.Engine.Physics;

/// <summary>Which shapes push each other. Triggers never do, nor do the parts that one carrier carries about.</summary>
internal sealed class PairFilter(CollisionMatrix matrix) : IBroadPhaseFilter
{
    public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        var one = Unsafe.As<IColliderShape>(proxyA).Collider;
        var other = Unsafe.As<IColliderShape>(proxyB).Collider;
        if (one is CharacterController { DetectsCollisions: false } || other is CharacterController { DetectsCollisions: false })
            return false;
        return !one.IsTrigger && !other.IsTrigger && matrix.Collides(one.Layer, other.Layer) && !one.IsCarriedWith(other);
    }
}
