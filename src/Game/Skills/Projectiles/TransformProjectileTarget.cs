/*
 * Follows a transform while it lives; once it is gone there is no target and Position is zero.
 */
namespace Arena.Game.Skills.Projectiles;

public sealed class TransformProjectileTarget(Transform? target) : IProjectileTarget
{
    public bool HasTarget => target.IsAlive();
    public Vector3 Position => target.IsAlive() ? target.Position : default;
}
