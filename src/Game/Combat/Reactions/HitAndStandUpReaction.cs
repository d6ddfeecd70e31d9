/*
 * Plays a hit animation for a set time, then lets a dying or dead unit die and any other stand up.
 * It stops the death request at the start and again on completion, because it settles the death
 * itself.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class HitAndStandUpReaction(IUnit unit) : UnitReaction<HitAndStandUpReactionData>(unit)
{
    protected override bool ValidatesDeath => true;

    protected override void Start()
    {
        Unit.DeathHandler.StopDeathRequest();
        Hold(UnitAttributesUtility.TakingDamage);
        Unit.Body.MoveBodyToAnimator();
        Unit.Movement.StopMove();
        var duration = Unit.Animator.TakeHit(Data.HitIndex);
        if (Data.RecoveryDuration > 0) duration = Data.RecoveryDuration;
        // The later line wins: with a recovery of 2 and a dying time of 1, a living unit waits 2
        // and a dying one 1. With both 0 the animation's length stays.
        if (Data.DyingDuration > 0 && Unit.IsDyingOrDead()) duration = Data.DyingDuration;
        CoroutineContainer.Start(CoroutineExtention.WaitAndStart(duration, Complete));
    }

    protected override void OnComplete()
    {
        Unit.Body.MoveBodyToAnimator();
        Unit.DeathHandler.StopDeathRequest();
        if (Unit.IsDyingOrDead())
        {
            // Not through the stand-up, which takes the dead for lying ones and would leave them on their knees.
            Unit.DeathHandler.Death();
            return;
        }
        StandUpReaction.StartAfterHit(Unit);
        UnitUtils.RestoreLayer(Unit);
    }

    protected override void OnInterrupt() => UnitUtils.RestoreLayer(Unit);
}
