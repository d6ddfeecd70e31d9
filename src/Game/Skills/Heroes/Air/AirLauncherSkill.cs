/*
 * Picks between two attacks by distance: a dash state that carries its own damage, or a launch
 * clip whose hit event calls SendDamage. OnUse interrupts when no target was found, so the
 * sequence can rely on a first entry. The hit event chooses its victim afresh and may also send a
 * shock wave.
 */
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Heroes.Melee;
using Arena.Game.Skills.States;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Skills.Heroes.Air;

/// <summary>Strikes the nearest enemy into the air, or dashes at a distant one.</summary>
public sealed class AirLauncherSkill(IUnit unit, AirLauncherSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<AirLauncherSkillModel>(unit, data, configProvider)
{
    private ComboModel SelectedCombo => Data.AirLaunchCombo;

    protected override void OnUse()
    {
        TryInitTarget(FirstFoundTarget);
        if (FoundTargets.Count > 0) StartSkillSequence();
        else Interrupt();
    }

    protected override IEnumerator SkillSequence()
    {
        var target = FoundTargets[0];
        TurnTo(target);
        // A distance equal to the minimum already dashes. Only the other branch registers animator
        // events, so the launch hit and shock wave belong to it alone.
        if (UnitUtils.DistanceBetweenCenters(Unit, target) >= Data.MinDashDistance)
        {
            var damage = ConstructDamage(Data.DashConfig.Damage);
            yield return States.Enter<DashState, DashConfig, DamageObject, IUnit>(Data.DashConfig, damage, target).Play();
        }
        else
        {
            RegisterAnimatorEvents();
            yield return StartTrigger(SelectedCombo.Attacks[0].AttackTrigger);
        }

        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) SendDamage();
    }

    private void SendDamage()
    {
        // The nearest by colliders at the moment of the hit, which need not be the target the hero
        // turned to.
        if (IsTargetsFound() && FoundTargets.MinBy(enemy => UnitUtils.DistanceBetweenColliders(Unit, enemy)) is { } nearest)
        {
            nearest.Movement.StopMove();
            var damage = ConstructDamage(SelectedCombo.Attacks[0]);
            damage.Data.Mark(DamageAttributesUtility.ComboFinished);
            Unit.CombatManager.SendDamage(damage, [nearest]);
        }

        // Does not depend on the launch hit: the wave goes out even when nobody was struck.
        if (ShockWave.IsEnabled(Unit))
            ShockWave.Send(Unit, ConstructDamage(Data.BonusAttack), Data.BonusAttackRadius, Data.BonusEffectUnderFeet, IsEnemyGrounded);
        Unit.Movement.StopMove();
    }

    private static bool IsEnemyGrounded(IUnit enemy) => !enemy.State.Attributes.HasAny(Dead, Laying, InAir, LaunchingUp);
}
