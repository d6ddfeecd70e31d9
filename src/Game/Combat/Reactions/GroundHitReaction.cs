/*
 * Plays the slam of a knocked-down unit in one coroutine: a descent if the body is not grounded
 * yet, then the knockdown animation and a wait. Without ground hit damage it completes and starts
 * the stand-up reaction; with it, the reaction interrupts itself and passes the damage to TakeHit.
 * Laying is applied directly and not through Hold, so the base class does not remove it and
 * RiseIfAlive has to.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>Slams into the ground and lies there. Standing up follows.</summary>
public sealed class GroundHitReaction(IUnit unit) : UnitReaction<GroundHitReactionData>(unit)
{
    private const string KnockdownEndKey = "KnockDown_End";

    private static readonly int KnockDownEnd = AnimatorParameters.IdOf(KnockdownEndKey);

    private bool _isLaying;

    protected override bool ValidatesDeath => true;

    protected override void Start() => CoroutineContainer.Start(Lie(ChooseAnimation()));

    protected override void OnComplete()
    {
        Unit.Animator.ResetTrigger(KnockDownEnd);
        RiseIfAlive();
        StandUpReaction.StartAfterHit(Unit);
    }

    protected override void OnInterrupt() => RiseIfAlive();

    private IEnumerator Lie(int index)
    {
        if (!Unit.Body.IsGrounded) yield return ComeDown();
        _isLaying = true;
        Unit.State.Attributes.Apply(UnitAttributesUtility.Laying);
        Unit.Animator.ResetTrigger(KnockDownEnd);
        Unit.Movement.StopMove();
        Unit.Animator.CamShake(0.3f);
        Unit.Animator.ShowDustEffectLand();
        yield return null;

        var duration = Unit.Animator.SetTrigger(KnockdownEndKey, index);
        if (Data.GroundHitDamage is { } damage)
        {
            // Ends as failed before the hit is dealt, because a failure empties the manager's
            // queue and would drop whatever the hit had queued.
            Interrupt();
            Unit.TakeHit(damage);
            yield break;
        }

        if (Unit.IsDyingOrDead()) Unit.DropLoot();
        yield return Wait.Seconds(duration + Unit.Stats.GetStat(StatsUtility.GROUND_HIT_DURATION));
        Complete();
    }

    /// <summary>He was slammed in mid-air.</summary>
    private IEnumerator ComeDown()
    {
        using var passing = Scope.PassThroughUnits(Unit);
        while (!Unit.Body.IsGrounded)
        {
            Unit.Body.Move(Unit.World.Physics.Gravity * Unit.World.Clock.DeltaTime);
            yield return null;
        }
    }

    private int ChooseAnimation()
    {
        // The chosen index counts only if it is meant for this trigger and is not negative.
        // Otherwise the last hit decides, and without one it is 0.
        if (Data.KnockDownAnimation is AnimatorTriggerInfo { ParameterName: KnockdownEndKey, ParameterValue: >= 0 and var chosen })
            return chosen;
        return Unit.Stats.LastHit?.Damage.Effects.KnockDownAnimationIndex ?? 0;
    }

    private void RiseIfAlive()
    {
        // The flag keeps an end during the descent from removing a Laying that this play has not
        // applied. The dead keep theirs.
        if (_isLaying && !Unit.IsDyingOrDead()) Unit.State.Attributes.Remove(UnitAttributesUtility.Laying);
        _isLaying = false;
    }
}
