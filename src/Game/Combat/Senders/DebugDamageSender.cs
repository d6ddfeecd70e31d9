namespace Arena.Game.Combat.Senders;

public sealed class DebugDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        if (Unit.Body.Transform.Object.Get<DamageViewUtility>() is { } view) view.LastAttack = arguments.SentDamage;
    }
}
