namespace Arena.Game.Combat.Senders;

public sealed class LogDamageSender(IUnit unit, string message = "") : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments) => AppendToLog(message);
}
