namespace Arena.Game.Combat.Reactions;

/// <summary>Here a unit that was knocked down without any health left dies.</summary>
public sealed class StandUpReaction(IUnit unit) : UnitReaction<StandUpReactionData>(unit)
{
    /// <summary>Only when it begins. Whoever is killed half way up dies there and then.</summary>
    protected override bool ValidatesDeath => Status != SkillStatus.Running;

    /// <summary>In the way that the unit's last hit asks for.</summary>
    internal static void StartAfterHit(IUnit unit) =>
        unit.CombatManager.StartReactions(
            new StandUpReactionData { StandUpIndex = unit.Stats.LastHit?.Damage.Effects.StandUpAnimationIndex ?? -1 });

    protected override void Start()
    {
        UnitUtils.RestoreLayer(Unit);
        if (Unit.IsDyingOrDead())
        {
            Interrupt();

            // Who lies already is not thrown down once more by the animation of death.
            Unit.State.Attributes.TryApply(UnitAttributesUtility.Laying);
            Unit.DeathHandler.Death();
            return;
        }

        Hold(UnitAttributesUtility.Laying);
        CoroutineContainer.Start(StandUp());
    }

    private IEnumerator StandUp()
    {
        yield return Wait.Seconds(Data.StandUpDelay);
        Unit.Animator.ResetTrigger(AnimatorUtility.StandUpTrigger);
        var index = Unit.Animator.StandUp(Data.StandUpIndex);
        Hold(UnitAttributesUtility.StandingUp);
        Release(UnitAttributesUtility.Laying);
        yield return Wait.Seconds(Unit.Animator.GetDuration(AnimatorUtility.StandUpTrigger, index));
        Complete();
    }
}
