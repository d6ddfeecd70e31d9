namespace Arena.Game.Combat.Senders;

/// <summary>Always goes on to the next step.</summary>
public abstract class LinearDamageSender(IUnit unit) : AbstractDamageSender(unit)
{
    public sealed override void SendDamage(in DamageSenderArguments arguments)
    {
        ExecuteReceiveDamageStep(arguments);
        Next?.SendDamage(arguments);
    }

    protected abstract void ExecuteReceiveDamageStep(in DamageSenderArguments arguments);
}
