using Arena.Game.Foundation.Objects;

namespace Arena.Game.Units.Movement;

public static class MovementUtility
{
    public const int MaxGroundCollisions = 3;

    public static void AddMovingAttribute(IUnitState state) => state.Attributes.TryApply(UnitAttributesUtility.Moving);
    public static void RemoveMovingAttribute(IUnitState state) => state.Attributes.TryRemove(UnitAttributesUtility.Moving);

    public static void LookAtTarget(this IUnitMovement movement, Transform target, bool ignoreState) =>
        movement.LookAtTarget(target.Position, ignoreState);

    /// <summary>Those who are still outside walk through the walls of the arena.</summary>
    public static bool CanIgnoreWalls(IUnitBody body)
    {
        var sceneObject = body.Transform.Object;
        return sceneObject.World.Layers.Mask(ArenaLayers.OutOfStage, ArenaLayers.TransparentUnit).Contains(sceneObject.Layer);
    }

    /// <summary>Something to stand on at the unit's feet or, for one that may move, a little ahead of them.</summary>
    public static bool IsCollidedWithGround(IUnitBody body, LayerMask walkableLayer, bool canMove, Collider[] buffer)
    {
        var radius = 0.96f * body.Radius;
        if (IsOnGround(body, body.Position, radius, walkableLayer, buffer)) return true;
        var further = canMove
            ? body.Velocity.Flat().NormalizedOrZero() * (radius * radius / 2)
            : new Vector3(0, radius / 2.2f, 0);
        return further != Vector3.Zero && IsOnGround(body, body.Position + further, radius, walkableLayer, buffer);
    }

    /// <summary>A capsule can rest on the rim of a crate with nothing at its feet, and would count as falling for ever.</summary>
    public static bool IsCarriedByEdge(IUnitBody body, LayerMask walkableLayer, Collider[] buffer) =>
        body.IsGrounded && IsOnGround(body, body.Position + Vector3.UnitY * body.Radius, 1.15f * body.Radius, walkableLayer, buffer);

    /// <summary>The clip has carried the skin away from the body: the body follows.</summary>
    public static void ApplyRootMotion(IUnitAnimator animator, IUnitBody body)
    {
        if (!animator.ApplyRootMotion) return;
        var skin = animator.SkinTransform;
        var way = skin.LocalPosition;
        if (way.LengthSquared() < Vectors.ShortestDirection * Vectors.ShortestDirection) return;
        skin.LocalPosition = Vector3.Zero;
        body.Move(body.Transform.ToWorldPoint(way) - body.Position);
    }

    private static bool IsOnGround(IUnitBody body, Vector3 point, float radius, LayerMask walkableLayer, Collider[] buffer)
    {
        var transform = body.Transform;
        var count = transform.Object.World.Physics.OverlapSphere(point, radius, walkableLayer, buffer);
        for (var i = 0; i < count; i++)
            if (buffer[i].Transform != transform)
                return true;
        return false;
    }
}
