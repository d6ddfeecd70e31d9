using Arena.Game.Combat.Damage;
using Arena.Game.Skills.Heroes.Air;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Heroes.Evade;
using Arena.Game.Skills.Heroes.Finishers;
using Arena.Game.Skills.Heroes.Interaction;
using Arena.Game.Skills.Heroes.Melee;
using Arena.Game.Skills.Heroes.Shooting;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Skills.Heroes.Ultimate;
using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Heroes.Webs.Throws;
using Arena.Game.Units.Animation;
using static Arena.Game.Units.Animation.AnimatorEventsConfig;

namespace Arena.Content.Tests.Names;

/// <summary>What each class of skill waits for in the clips of its model.</summary>
internal static class ClipNeeds
{
    public static IEnumerable<ClipNeed> Of(ActiveSkillModel model) => model switch
    {
        PowerStrikeSkillModel strike => [
            new(strike.Combo.Attacks[0].AttackTrigger, CHECK_FOR_HIT),
            new(strike.Combo.Attacks[0].AttackTrigger, strike.BonusAttackRadius > 0 ? [CHECK_FOR_SPECIAL_HIT] : []),
        ],
        AttackSkillModel attack => attack.Combo.Attacks.Select(Blow),
        UltimateSkillModel ultimate => Blows(ultimate.Combo.Attacks),
        AirLauncherSkillModel launcher => Blows(launcher.AirLaunchCombo.Attacks.Take(1)),
        AirLauncherAttackSkillModel juggle => juggle.AttackAnimations.Select(clip => new ClipNeed(clip, CHECK_FOR_HIT)),
        JumpAndHitSkillModel leap => [new(leap.Jump.JumpDamageTrigger, CHECK_FOR_HIT)],
        MagicJumpSkillModel jump => [new(jump.LandAnimation, CHECK_FOR_HIT)],
        SplashSkillModel splash => Blows([splash.SplashAttack]),
        ContiniousAttacksSkillModel { Combo: { UseSingleAnimation: true } combo } =>
            [new(combo.SingleAnimation!, [.. combo.Attacks.Select(_ => CHECK_FOR_HIT)])],
        ContiniousAttacksSkillModel finisher => Blows(finisher.Combo.Attacks),
        KneeFinishSkillModel knee => [new(knee.PrepareAnimation, WEB_SPAWN, WEB_DESPAWN), new(knee.AttackAnimation, CHECK_FOR_HIT)],
        WebFlipStrikeSkillModel flip =>
            [new(flip.ShootAnimation, WEB_SPAWN), new(flip.PoolAnimation, WEB_DESPAWN), new(flip.EndAnimation,
                CHECK_FOR_HIT, CHECK_FOR_HIT)],
        WebSkillLauncherModel launcher => [new(launcher.WebShootTrigger, WEB_SPAWN)],
        WebStrikeSkillModel strike => [new(strike.Jump.JumpDamageTrigger, CHECK_FOR_HIT)],
        WebAirYankSkillModel yank => [new(yank.WebShootTrigger, WEB_SPAWN)],
        WebShootSkillModel shoot => [new(shoot.ShootAnimation, [.. shoot.Shoots.Select(shot => shot.EventName)])],
        WebSwingSkillModel swing =>
            [new(swing.SwingTrigger, START_JUMP, WEB_SPAWN, WEB_DESPAWN), new(swing.SwingTrigger, CHECK_FOR_HIT_START, CHECK_FOR_HIT_END)],
        WeaponShootSkillModel gun => [new(gun.BulletDamage.AttackTrigger, SHOOT), .. Blows(gun.CounterAttacks)],
        WeaponInteractionSkillModel hands =>
            new ClipNeed[] { new(hands.DropAnimation, THROW), new(hands.PickUpAnimation, PICKUP) }.Where(need => !need.Clip.IsEmpty),
        EquipAndShootSkillModel { ShootCombo: var combo } draw =>
            [new(combo.SingleAnimation!, [draw.EquipEvent, .. combo.Attacks.Select(_ => SHOOT), draw.UnequipEvent])],
        FlameStrikeSkillModel missiles => [new(missiles.ShootAnimation, SHOOT)],
        AbstractThrowSkillModel lob => [new(lob.ThrowTrigger, THROW)],
        EvadeSkillModel or RageRunSkillModel or WebYankSkillModel or WebThrowSkillModel or FatalityLauncherModel or FatalitySkillModel =>
            [],
        // A graph may play any of its clips while it waits; the test of graphs' events covers it.
        { Context: not null } => [],
        _ => throw new NotSupportedException($"Say here which clip events a {model.GetType().Name} waits for."),
    };

    private static IEnumerable<ClipNeed> Blows(IEnumerable<DamageObject> attacks) =>
        attacks.Select(attack => new ClipNeed(attack.AttackTrigger, CHECK_FOR_HIT));

    /// <summary>A sweep hits for as long as the leg is on its way.</summary>
    private static ClipNeed Blow(DamageObject attack) => attack.AttackTrigger.ParameterName.EndsWith(Move.Sweep)
        ? new(attack.AttackTrigger, CHECK_FOR_HIT_START, CHECK_FOR_HIT_END)
        : new(attack.AttackTrigger, CHECK_FOR_HIT);
}

/// <summary>The clip calls these in this order, among others, before the time that it reports is over.</summary>
internal sealed record ClipNeed(AnimatorTriggerInfo Clip, params string[] Events)
{
    public override string ToString() => $"{Clip} calls {string.Join(", ", Events)}";
}
