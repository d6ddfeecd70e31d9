using Jitter2.Collision.Shapes;

namespace Arena.Engine.Physics;

/// <summary>A cylinder with round ends along the object's own up.</summary>
public class CapsuleCollider : Collider
{
    private float _radius = 0.5f;
    private float _height = 2;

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

    /// <summary>From end to end. It is at least a ball.</summary>
    public float Height
    {
        get => _height;
        set
        {
            if (_height == value) return;
            _height = value;
            OnSizeChanged();
        }
    }

    internal float ScaledRadius(Vector3 scale) => MathF.Max(_radius * MathF.Max(scale.X, scale.Z), SmallestSize);

    /// <summary>Of the part between the round ends.</summary>
    internal float ScaledLength(Vector3 scale) => MathF.Max(_height * scale.Y - 2 * ScaledRadius(scale), SmallestSize);

    private protected override RigidBodyShape CreateShape() => new ColliderCapsule(this);

    private protected override void Resize(RigidBodyShape shape, Vector3 scale)
    {
        var capsule = (ColliderCapsule)shape;
        capsule.Radius = ScaledRadius(scale);
        capsule.Length = ScaledLength(scale);
    }
}
