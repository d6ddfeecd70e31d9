namespace Arena.Game.Combat.Senders;

public sealed class AnimatorDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments) => Unit.Animator.HandleAction("sendDamage");
}
