namespace Arena.Game.Skills.Projectiles;

/// <summary>Flies straight at its target, whichever way it points. It stays on a point that it has reached.</summary>
public sealed class AimProjectileMovement(ProjectileMovementConfig config, IProjectileTarget? target)
    : ForwardProjectileMovement(config, target)
{
    protected override void OnUpdate() => StepTowards(NextPosition, Config.Speed);

    protected override void OnFixedUpdate()
    {
        SetVelocityToTarget();

        // A whole second ahead, so that the way never ends between two physics steps.
        NextPosition = Position + CurrentVelocity;
        FindColliderInFront(Projectile.Transform.Forward);
    }
}
