using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Combat.Weapons;

public sealed class GunWeapon : WeaponController
{
    private Transform? _projectilePosition;

    /// <summary>The muzzle.</summary>
    public Transform ProjectilePosition
    {
        get => _projectilePosition ?? MuzzleFlash;
        init => _projectilePosition = value;
    }

    /// <summary>The gun itself turns to its target.</summary>
    public bool EnableLookAt { get; init; } = true;

    public override void Aim(Vector3 target)
    {
        EnableLaser = true;
        if (EnableLookAt) Transform.LookAt(target);
    }

    public override void StopAim() => EnableLaser = false;

    public override Projectile? Shoot(
        string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance)
    {
        var from = ProjectilePosition.Position;
        var direction = GunUtility.GetSpread(World.Random, ProjectilePosition.Forward, spreadRadius, distance);
        return Shoot(type, dmg, projectileMovement, from, Rotations.Look(direction));
    }
}
