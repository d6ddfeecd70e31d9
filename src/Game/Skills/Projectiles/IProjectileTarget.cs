namespace Arena.Game.Skills.Projectiles;

/// <summary>Where a projectile flies to.</summary>
public interface IProjectileTarget
{
    bool HasTarget { get; }
    Vector3 Position { get; }
}
