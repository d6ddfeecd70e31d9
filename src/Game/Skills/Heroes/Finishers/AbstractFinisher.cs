using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Finishers;

/// <summary>A scripted kill of the first unit that the search finds. The hero is weightless and passes through others meanwhile.</summary>
public abstract class AbstractFinisher<TModel>(IUnit unit, TModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<TModel>(unit, data, configProvider) where TModel : ActiveSkillModel
{
    /// <summary>Of the current use.</summary>
    protected IUnit Victim { get; private set; } = null!;

    protected override void OnUse()
    {
        if (FirstFoundTarget is not { } victim || !victim.IsAlive())
        {
            Interrupt();
            return;
        }
        Victim = victim;
        TryInitTarget(victim);
        Scope.PassThroughUnits(Unit);
        Scope.SuspendGravity(Unit);
        Scope.Run(Victims.InterruptWhenGone(this, victim));
        Scope.Run(KeepFromEvading(victim));
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected void TurnToVictim() => States.Enter<TurnToTarget, Transform?>(Victim.Body.Transform);

    protected IEnumerator Play(AnimatorTriggerInfo animation) => States.Enter<PlayAnimation, AnimatorTriggerInfo>(animation).Play();

    protected void Strike(DamageObject damage) => Unit.CombatManager.SendDamage(damage, [Victim]);

    /// <summary>The first blow doesn't stop somebody who leaps aside, and all others would strike the air.</summary>
    private IEnumerator KeepFromEvading(IUnit victim)
    {
        while (victim.IsAlive())
        {
            if (victim.State.Attributes.Has(UnitAttributesUtility.Evading))
                victim.CombatManager.ActiveSkills.ActiveSkill?.TryInterrupt(BreakPriority);
            yield return null;
        }
    }
}
