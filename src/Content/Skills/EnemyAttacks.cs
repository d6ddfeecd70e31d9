using Arena.Game.Skills.Heroes.Shooting;
using Arena.Game.Skills.Passive;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Skills;

/// <summary>The usual attacks of enemies. The first blow is announced, so that the player can see it coming; what follows is not.</summary>
internal static class EnemyAttacks
{
    /// <summary>Between the bodies: when the hero is nearer, a marksman steps back or shoves.</summary>
    private static readonly Vector2 Range = new(3, 8);

    public static AttackSkillModel Strike(string key, params DamageObject[] blows) =>
        Combos.OfEnemy(key, Priorities.Blow, reach: 1, cooldown: 1, blows);

    /// <summary>Light blows don't stop it.</summary>
    public static AttackSkillModel Smash(string key, float cooldown, params DamageObject[] blows) =>
        Combos.OfEnemy(key, Priorities.HeavyBlow, reach: 1.4f, cooldown, blows);

    /// <summary>For whoever answers the third plain blow in a row, at most every two seconds.</summary>
    public static PassiveSkillModel StrikingBack() => new StrikeBackModel
    {
        Key = "striking back",
        Blows = 3,
        Seconds = 2,
        Answer = Smash("answer", cooldown: 0, Heavy(Move.BigSwing, 24)),
        Interval = 2,
    };

    /// <summary>A laser shows when the shot will come: a hero who dives in time is missed.</summary>
    public static WeaponShootSkillModel Shooting(string key, int shots, float damage, int clip)
    {
        var bullet = Shot(damage).OnHero();
        bullet.AttackTrigger = Play(Move.GunShoot);
        if (shots > 1) bullet.Grazing();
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
            AimAnimation = Play(Move.GunAim),
            AimSound = Sfx.GunAim,
            AimDuration = WeaponPresets.AimTime,
            ShootDelay = 0.3f,
            ShootLoopDelay = 0.12f,
            ProjectileName = Projectiles.Bullet,
            ProjectileSpeed = 24,
            ProjectileRotateSpeed = 12,
            ShootLoops = shots,
            BulletDamage = bullet,
            CounterAttacks = [Heavy(Move.ShoveOff, 6).OnHero()],
            DistanceForCounterAttack = 1.1f,
            CounterAttackExitDelay = 0.3f,
            BulletsInClip = clip,
            ReloadAnimation = Play(Move.GunReload),
            ReloadExitDelay = 0.4f,
        };
    }

    /// <summary>For a hit that another one follows at once: the player has his hero back in time to dodge that.</summary>
    public static DamageObject Grazing(this DamageObject hit)
    {
        hit.Effects = hit.Effects with { HitAnimationIndex = Play(Move.Grazed).ParameterValue };
        return hit;
    }

    /// <summary>An attack for as long as he has his weapon, a blow for when he has lost it, and the way to get it back.</summary>
    public static IReadOnlyList<ActiveSkillModel> Armed(ActiveSkillModel withWeapon, DamageObject bareHanded)
    {
        var blow = Strike("bare-handed", bareHanded);
        withWeapon.SearchConfig!.UnitConditions = Weapon(AttributeConditionOperator.Included);
        blow.SearchConfig!.UnitConditions = Weapon(AttributeConditionOperator.Excluded);
        return [withWeapon, blow, WeaponSkills.Fetch()];

        static UnitAttributesCondition Weapon(AttributeConditionOperator isHeld) =>
            new(new AttributesCondition(UnitAttributesUtility.EquippedWeapon, isHeld));
    }
}
