namespace Arena.Game.Combat.Senders;

public sealed class DebugDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        Unit.Body.Transform.Object.Get<DamageViewUtility>()?.SetAttack(arguments.SentDamage);
    }
}
