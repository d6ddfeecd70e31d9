/*
 * A collider shaped as a ball, whose world size follows its radius and the scale, and which
 * announces a radius only when it differs.
 */
using Jitter2.Collision.Shapes;

namespace Arena.Engine.Physics;

public sealed class SphereCollider : Collider
{
    private float _radius = 0.5f;

    public float Radius
    {
        get => _radius;
        set
        {
            if (_radius == value) return;
            _radius = value;
            OnSizeChanged();
        }
    }

    /// <summary>
    /// Radius 0.5 under scale (1, 3, 2) gives 1.5.
    /// </summary>
    internal float ScaledRadius(Vector3 scale) => MathF.Max(_radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)), SmallestSize);

    private protected override RigidBodyShape CreateShape() => new ColliderSphere(this);

    private protected override void Resize(RigidBodyShape shape, Vector3 scale) =>
        ((ColliderSphere)shape).Radius = ScaledRadius(scale);
}
