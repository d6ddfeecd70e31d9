namespace Arena.Game.Combat.Senders;

/// <summary>Does its part and always goes on to the next step. It keeps nothing from hit to hit.</summary>
public abstract class LinearDamageSender(IUnit unit) : ChainLink<IDamageSender>, IDamageSender
{
    /// <summary>The attacker.</summary>
    protected IUnit Unit => unit;

    public void SendDamage(in DamageSenderArguments arguments)
    {
        ExecuteReceiveDamageStep(arguments);
        Next?.SendDamage(arguments);
    }

    protected abstract void ExecuteReceiveDamageStep(in DamageSenderArguments arguments);
}
