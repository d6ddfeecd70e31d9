/*
 * Stops the unit and holds Stunned for RecoveryDuration, whatever the animation's length; the base
 * class removes the attribute at either end.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class StunnReaction(IUnit unit) : UnitReaction<StunnReactionData>(unit)
{
    protected override void Start()
    {
        Hold(UnitAttributesUtility.Stunned);
        Unit.Movement.StopMove();
        CoroutineContainer.Start(CoroutineExtention.WaitAndStart(Data.RecoveryDuration, Complete));
        Unit.Animator.SetTrigger(Data.StunnAnimation);
    }
}
