namespace Arena.Game.Skills.Projectiles;

/// <summary>Flies where it points and turns towards its target on the way.</summary>
public class ForwardProjectileMovement(ProjectileMovementConfig config, IProjectileTarget? target) : AbstractProjectileMovement
{
    public override IProjectileTarget? Target => target;

    protected ProjectileMovementConfig Config => config;
    protected Vector3 CurrentVelocity { get; set; }
    protected bool HasTarget => target is { HasTarget: true };

    public override void SetProjectile(Projectile projectile)
    {
        base.SetProjectile(projectile);
        projectile.SelectedTarget = config.Target;
    }

    public override void OnMoveStop()
    {
        base.OnMoveStop();
        CurrentVelocity = Vector3.Zero;
    }

    protected override void OnUpdate()
    {
        CurrentVelocity = Projectile.Transform.Forward * config.Speed;
        Fly(CurrentVelocity);
        if (HasTarget) AimToTarget();
    }

    protected void AimToTarget()
    {
        if (target is null) return;
        var share = Math.Clamp(config.TurnToTargetSpeed * FrameTime, 0, 1);
        Projectile.Transform.Rotation = Quaternion.Slerp(Projectile.Transform.Rotation, Rotations.Look(target.Position - Position), share);
    }

    /// <summary>Straight at the target; without one, along the forward axis.</summary>
    protected void SetVelocityToTarget()
    {
        var direction = HasTarget ? (target!.Position - Position).NormalizedOrZero() : Projectile.Transform.Forward;
        CurrentVelocity = direction * config.Speed;
    }
}
