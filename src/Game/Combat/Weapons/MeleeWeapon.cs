using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Combat.Weapons;

public sealed class MeleeWeapon : WeaponController
{
    public override void Aim(Vector3 target)
    {
    }

    public override void StopAim()
    {
    }

    public override Projectile? Shoot(
        string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance) => null;
}
