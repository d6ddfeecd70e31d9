using Arena.Game.Skills.Heroes.Interaction;
using Arena.Game.Skills.Heroes.Shooting;
using static Arena.Content.Combat.Hits;

namespace Arena.Content.Skills;

/// <summary>
/// Weapons that change hands. A weapon gives its skill to whoever holds it, but these have no usage range, so only heroes start them.
/// They have no cooldown either: it would block the attack button even after the weapon is dropped.
/// </summary>
internal static class WeaponSkills
{
    /// <summary>The button that picks up and drops, and the place of every weapon's skill ahead of the combo.</summary>
    public static IEnumerable<Ability> OfHero() =>
    [
        Ability.Press(SkillFamilies.Interaction, PickUpOrDrop()),
        .. WeaponPresets.Droppable.SelectMany(weapon => weapon.SettingsForUnit.ActiveSkillContainers
            .Select(skill => Ability.Combo(skill.SkillModel) with { FromWeapon = weapon })),
    ];

    /// <summary>An enemy who gives up, or is beaten to it, fights with his fists for a while.</summary>
    public static WeaponInteractionSkillModel Fetch() => new()
    {
        Key = "fetch",
        SkillFamily = SkillFamilies.Interaction,
        BreakPriority = Priorities.Blow,
        Cooldown = 8,
        UsageRange = new(0, EnemyAI.AggroRange),
        SearchConfig = Searches.Anybody(1),
        PickUpAnimation = Play(Move.PickUp),
    };

    public static ActiveSkillModel Bat() => Club(
        "bat", Sfx.HitBat, Heavy(Move.ClubSwing, 21), Heavy(Move.ClubBackswing, 22), Finisher(Move.ClubSmash, 40));

    public static ActiveSkillModel Baton() => Club(
        "baton", Sfx.HitMetal,
        Light(Move.ClubBackswing, 17), Light(Move.ClubSwing, 17), Heavy(Move.ClubBackswing, 19), Finisher(Move.ClubSmash, 32));

    public static ActiveSkillModel Pistol() => Gun("pistol", shots: 1, damage: 14, clip: 6);

    public static ActiveSkillModel Rifle() => Gun("rifle", shots: 3, damage: 10, clip: 12);

    private static WeaponInteractionSkillModel PickUpOrDrop() => new()
    {
        Key = "pick up",
        BreakPriority = Priorities.HeavyBlow,
        SearchConfig = Searches.Anybody(1),
        PickUpAnimation = Play(Move.Snatch),
        PickUpStrangeWeapon = true,
        DropAnimation = Play(Move.GunDrop),
        DropForce = 5,
        DropVerticalForce = 1,
    };

    private static AttackSkillModel Club(string key, string sound, params DamageObject[] blows)
    {
        foreach (var blow in blows) blow.Sounding(sound).Collider = new(Size: 2.1f, Height: 1, ForwardOffset: 0.9f);
        var model = Combos.OfHero($"hero's {key}", blows);
        model.Combo.OptimalUsageDistance = default;
        return model;
    }

    /// <summary>Sends its victim back to where he can be shot.</summary>
    private static DamageObject MakeRoom(string move) => Heavy(move, 11).Marked(DamageAttributesUtility.PullToSource);

    /// <summary>Without anybody on his feet to shoot at, the button falls back to the combo.</summary>
    private static WeaponShootSkillModel Gun(string key, int shots, float damage, int clip)
    {
        var model = EnemyAttacks.Shooting($"hero's {key}", shots, damage, clip);
        model.Cooldown = 0;
        model.UsageRange = default;
        model.SearchConfig = Searches.StandingTarget(14);
        model.AimSound = default;
        model.AimDuration = 0.2f;
        model.ShootDelay = model.ShootLoopDelay = 0;
        model.ShootPriority = Priorities.Blow;
        model.ProjectileSpeed = 34;
        model.ProjectileRotateSpeed = 20;
        model.BulletDamage = Shot(damage);
        model.BulletDamage.Data.Focus = UsualFocus;
        model.BulletDamage.AttackTrigger = Play(Move.GunShoot);
        model.CounterAttacks = [MakeRoom(Move.Knee), MakeRoom(Move.Hook)];
        model.DistanceForCounterAttack = 0.7f;
        model.CounterAttackExitDelay = model.ReloadExitDelay = 0;
        return model;
    }
}
