namespace Arena.Game.Skills.Projectiles;

/// <summary>How a projectile flies. One object serves one flight.</summary>
public interface IProjectileMovement
{
    IProjectileTarget? Target { get; }
    void OnMoveStart();
    void OnMoveStop();
    void Update();
    void FixedUpdate();
    void SetProjectile(Projectile projectile);
}

public readonly record struct ProjectileMovementConfig
{
    /// <summary>In metres per second.</summary>
    public float Speed { get; init; }

    public float TurnToTargetSpeed { get; init; }

    /// <summary>The only one whom the projectile can hit.</summary>
    public IUnit? Target { get; init; }

    /// <summary>One after the other, as they die.</summary>
    public IReadOnlyList<IUnit>? Targets { get; init; }

    public Vector3 ForwardDirection { get; init; }
    public Vector3 SideDirection { get; init; }
}
