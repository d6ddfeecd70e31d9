/*
 * Walks the shapes of the library's bodies, finds the collider behind each and adds its outline to
 * the debug lines. Switched-off colliders don't turn up, because their shapes have left the body.
 * Nothing is remembered between calls, so the colours follow the state at the time of drawing.
 */
using Arena.Engine.Drawing;

namespace Arena.Engine.Physics;

/// <summary>Outlines the colliders that are switched on, in a colour that tells what each does.</summary>
internal static class PhysicsView
{
    private static readonly Color Standing = Color.FromHex(0x7FA8C9);
    private static readonly Color Loose = Color.FromHex(0x6FD08C);
    private static readonly Color Asleep = Color.FromHex(0x3F7350);
    private static readonly Color Unit = Color.FromHex(0xFFD84A);
    private static readonly Color EmptyTrigger = Color.FromHex(0xB06AD9);
    private static readonly Color FilledTrigger = Color.FromHex(0xFF5C5C);

    public static void Draw(PhysicsWorld physics, DebugLines lines)
    {
        foreach (var body in physics.Library.RigidBodies)
        {
            foreach (var shape in body.Shapes)
            {
                var collider = ((IColliderShape)shape).Collider;
                // Triggers and solid colliders belong to separate debug views, so each shape is
                // checked by itself.
                if (lines.Shows(collider.IsTrigger ? DebugViews.Triggers : DebugViews.Colliders)) Draw(collider, lines);
            }
        }
    }

    private static void Draw(Collider collider, DebugLines lines)
    {
        var color = ColorOf(collider);
        var turn = collider is CharacterController ? Quaternion.Identity : collider.Transform.Rotation;
        // A mirrored object has a negative scale, while sizes must stay positive, just as when the
        // shape itself is fitted.
        var scale = Vector3.Abs(collider.Transform.Scale);
        switch (collider)
        {
            case BoxCollider box:
                lines.AddBox(box.WorldCenter, box.Size * scale, turn, color);
                break;
            case SphereCollider sphere:
                lines.AddSphere(sphere.WorldCenter, sphere.ScaledRadius(scale), color);
                break;
            case CapsuleCollider capsule:
                lines.AddCapsule(capsule.WorldCenter, capsule.ScaledRadius(scale), capsule.ScaledLength(scale), turn, color);
                break;
        }
    }

    private static Color ColorOf(Collider collider)
    {
        // Asked first, because a trigger has no Rigidbody even when a body carries it, and would
        // otherwise pass for a standing collider.
        if (collider.IsTrigger) return collider.Inside.Count > 0 ? FilledTrigger : EmptyTrigger;
        if (collider is CharacterController) return Unit;
        if (collider.Rigidbody is null) return Standing;
        // Body can't be null here, since the collider was reached through a shape that is still on
        // its body.
        return collider.Body!.Handle.IsActive ? Loose : Asleep;
    }
}
