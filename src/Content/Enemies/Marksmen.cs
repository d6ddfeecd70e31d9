using Arena.Content.Skills;
using Arena.Game.Combat.Weapons;
using Arena.Game.Skills;
using Arena.Game.Skills.Heroes.Shooting;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Enemies;

/// <summary>
/// Who fights from afar, and with what. A laser says whom a marksman means and when he will shoot: whoever dives in time is missed.
/// </summary>
internal static class Marksmen
{
    /// <summary>Between the bodies: nearer, they step back or shove.</summary>
    private static readonly Vector2 Range = new(3, 8);

    public static void GiveTo(UnitPreset preset, WeaponPresets weapons)
    {
        switch (preset.AssetName.Split(' ')[0])
        {
            case "Gunman":
                Arm(preset, weapons.Pistol, Shooting("pistol", shots: 1, damage: 9, clip: 6));
                break;
            case "Gunner":
                Arm(preset, weapons.Rifle, Shooting("rifle", shots: 3, damage: 4, clip: 9));
                break;
        }
    }

    private static void Arm(UnitPreset preset, WeaponPreset weapon, ActiveSkillModel skill)
    {
        preset.Weapons = [weapon];
        preset.Skills.ActiveSkills = [new(skill)];
    }

    private static WeaponShootSkillModel Shooting(string key, int shots, float damage, int clip)
    {
        var bullet = Shot(damage).OnHero();
        bullet.AttackTrigger = Play("gun shoot");
        return new()
        {
            Key = key,
            SkillFamily = SkillFamilies.Attack,
            BreakPriority = Priorities.Blow,
            Cooldown = 1.5f,
            IsRange = true,
            UsageRange = Range,
            SearchConfig = Searches.Somebody(12),

            // The arm points well enough by itself.
            IkEnabled = false,
            AimAnimation = Play("gun aim"),
            AimSound = "gun.aim",
            AimDuration = WeaponPresets.AimTime,
            ShootDelay = 0.3f,
            ProjectileName = Projectiles.Bullet,
            ProjectileSpeed = 24,
            ProjectileRotateSpeed = 12,
            ShootLoops = shots,
            BulletDamage = bullet,
            CounterAttacks = [Heavy("shove off", 6).OnHero()],
            DistanceForCounterAttack = 1.1f,
            CounterAttackExitDelay = 0.3f,
            BulletsInClip = clip,
            ReloadAnimation = Play("gun reload"),
            ReloadExitDelay = 0.4f,
        };
    }
}
