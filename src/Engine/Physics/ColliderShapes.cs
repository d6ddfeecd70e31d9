using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Arena.Engine.Physics;

/// <summary>Everything in the library's tree is one of these, so filters read the collider without asking for the type.</summary>
internal interface IColliderShape
{
    Collider Collider { get; }
}

internal sealed class ColliderBox(Collider collider) : BoxShape(1), IColliderShape
{
    public Collider Collider => collider;
}

internal sealed class ColliderSphere(Collider collider) : SphereShape(1), IColliderShape
{
    public Collider Collider => collider;
}

internal sealed class ColliderCapsule(Collider collider) : CapsuleShape(0.5f, 1), IColliderShape
{
    public Collider Collider => collider;
}

/// <summary>One of several shapes of a body, away from the body's own centre.</summary>
internal sealed class OffsetShape(Collider collider, RigidBodyShape shape) : TransformedShape(shape, JVector.Zero), IColliderShape
{
    public Collider Collider => collider;
}
