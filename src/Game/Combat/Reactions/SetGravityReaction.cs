/*
 * Completes as soon as it starts and sets gravity from its data; an interruption turns gravity on.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class SetGravityReaction(IUnit unit) : UnitReaction<SetGravityReactionData>(unit)
{
    protected override void Start() => Complete();
    protected override void OnComplete() => Unit.Body.Gravity = Data.Gravity;
    protected override void OnInterrupt() => Unit.Body.Gravity = true;
}
