/*
 * Turns the unit, then plays one animation whose hit events show the effect and send the damage.
 * The sequence itself deals none, so a clip without a hit event does no harm.
 */
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Melee;

/// <summary>A slam that hits everybody around the unit, which turns to the best target.</summary>
public sealed class SplashSkill(IUnit unit, SplashSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<SplashSkillModel>(unit, data, configProvider)
{
    protected override void OnUse()
    {
        TryInitTarget(null);
        TurnTo(FirstFoundTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        // Held through the skill's scope, before the animation begins, so that the wind-up is
        // covered too.
        if (Data.IsInvulnerable) Scope.Hold(Unit, UnitAttributesUtility.Invulnerable);
        yield return States.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.SplashAttack.AttackTrigger).Play();
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.CHECK_FOR_HIT) return;
        Unit.Animator.ShowEffect(Data.SplashEffectUnderFeet, Unit.Animator.FootPosition);
        // Runs for each hit event: a clip with two of them sends the attack twice.
        Unit.CombatManager.TrySendDamage(Data.SplashAttack);
    }
}
