namespace Arena.Game.Combat.Senders;

public sealed class StoreLastTargetDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments) =>
        Unit.Stats.LastAttack = new LastAttack(arguments.Handlers);
}
