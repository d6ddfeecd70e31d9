using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Arena.Engine.Physics;

/// <summary>What stands around an upright capsule during one move, and how far the capsule gets among it.</summary>
internal sealed class CapsuleSurroundings(PhysicsWorld physics)
{
    /// <summary>Distance kept from every surface, at right angles to it. Shapes that are closer than a hair have no normal.</summary>
    public const float Skin = 0.01f;

    /// <summary>Lighter bodies, in kilograms, don't stop a unit: it kicks them aside in passing.</summary>
    public const float LightestObstacle = 5;

    private const float SmallestApproach = 0.2f;
    private const float Reach = Skin / SmallestApproach;

    private Collider[] _near = new Collider[64];
    private int _count;
    private SupportPrimitives.Capsule _capsule;
    private Vector3 _halfSize;

    /// <summary>
    /// Collects once for a whole move. A slide may turn any way, also uphill, so the box is as wide as the move in every direction.
    /// </summary>
    public void Gather(CharacterController unit, Vector3 at, Vector3 way, bool passesUnits)
    {
        // The skin is cut from the capsule itself, so that a unit at rest stands exactly on the ground.
        var radius = MathF.Max(unit.WorldRadius - Skin, Skin);
        _capsule = SupportPrimitives.CreateCapsule(radius, unit.WorldLength / 2);
        _halfSize = new(radius, radius + unit.WorldLength / 2, radius);

        var wide = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        var margin = _halfSize + new Vector3(wide + Reach, 1.2f * wide + Reach + unit.StepHeight, wide + Reach);
        var low = at + new Vector3(0, MathF.Min(0, way.Y), 0) - margin;
        var high = at + new Vector3(0, MathF.Max(0, way.Y), 0) + margin;
        var found = physics.Gather(new(low, high), physics.Matrix.MaskOf(unit.Layer), Triggers.Ignore, ref _near);
        _count = 0;
        for (var i = 0; i < found; i++)
        {
            var collider = _near[i];
            if (Blocks(unit, collider) && !(passesUnits && collider is CharacterController)) _near[_count++] = collider;
        }
    }

    /// <summary>The first thing in the way, and how far the capsule may go until then.</summary>
    public bool Cast(Vector3 from, Vector3 direction, float length, out Obstacle first)
    {
        first = new(null, default, default, length, 0);
        var end = from + direction * (length + Reach);
        var low = Vector3.Min(from, end) - _halfSize;
        var high = Vector3.Max(from, end) + _halfSize;
        for (var i = 0; i < _count; i++)
        {
            var collider = _near[i];
            if (!Touches(collider, low, high) || !Meets(collider, from, direction, out var distance, out var point, out var normal))
                continue;
            var approach = -Vector3.Dot(normal, direction);
            if (approach < 1e-4f) continue;
            var free = distance - Skin / MathF.Max(SmallestApproach, approach);
            if (free < first.Free - first.Excess) first = new(collider, point, normal, MathF.Max(0, free), MathF.Max(0, -free));
        }

        return first.Collider is not null;
    }

    /// <summary>
    /// The shortest way out of what the capsule is deepest in. Loose bodies don't count: they would push units into the floor.
    /// </summary>
    public bool FindWayOut(Vector3 at, out Vector3 way)
    {
        var deepest = 0.0005f;
        way = default;
        for (var i = 0; i < _count; i++)
        {
            var collider = _near[i];
            if (collider is CharacterController || collider.Body!.IsDynamic || !Touches(collider, at - _halfSize, at + _halfSize)) continue;
            if (!IsInside(collider, at, out var normal, out var depth) || depth <= deepest) continue;
            deepest = depth;
            way = normal * (depth + Skin);
        }

        return way != Vector3.Zero;
    }

    private bool IsInside(Collider other, Vector3 at, out Vector3 normal, out float depth)
    {
        var body = other.Body!.Handle;
        var isInside = NarrowPhase.MprEpa(
            _capsule, other.Shape, JQuaternion.Identity, body.Orientation, at, body.Position, out _, out _, out var towards, out depth);
        normal = -(Vector3)towards;
        return isInside;
    }

    private bool Meets(Collider other, Vector3 from, Vector3 direction, out float distance, out Vector3 point, out Vector3 normal)
    {
        var isMet = other.Shape.Sweep(_capsule, JQuaternion.Identity, from, direction, out _,
            out var onOther, out var towards, out distance);
        if (isMet && (distance <= 0 || towards.LengthSquared() < 0.5f))
        {
            // Inside or nearly touching: only what leads deeper is blocked. Units that overlap drift apart by themselves.
            var body = other.Body!.Handle;
            var depth = 0f;
            isMet = other is not CharacterController && NarrowPhase.Collision(
                _capsule, other.Shape, JQuaternion.Identity, body.Orientation, from, body.Position,
                out _, out onOther, out towards, out depth);
            distance = -depth;
        }

        normal = -(Vector3)towards;
        point = onOther;
        return isMet;
    }

    private static bool Blocks(CharacterController unit, Collider other)
    {
        if (other.Carrier is null) return true;
        if (other is CharacterController { DetectsCollisions: false } || !unit.DetectsCollisions || unit.IsCarriedWith(other)) return false;
        return other.Rigidbody is not { IsKinematic: false, Mass: < LightestObstacle };
    }

    private static bool Touches(Collider collider, Vector3 low, Vector3 high)
    {
        var box = collider.Shape.WorldBoundingBox;
        return box.Min.X <= high.X && box.Max.X >= low.X
            && box.Min.Y <= high.Y && box.Max.Y >= low.Y
            && box.Min.Z <= high.Z && box.Max.Z >= low.Z;
    }
}

/// <summary>
/// Something in a capsule's way: where it is touched, the direction out of it, the free way until then,
/// and how far the capsule is already too near.
/// </summary>
internal readonly record struct Obstacle(Collider? Collider, Vector3 Point, Vector3 Normal, float Free, float Excess);
