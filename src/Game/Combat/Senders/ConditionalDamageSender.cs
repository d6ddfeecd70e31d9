namespace Arena.Game.Combat.Senders;

/// <summary>May end the chain for this hit.</summary>
public abstract class ConditionalDamageSender(IUnit unit) : AbstractDamageSender(unit)
{
    public sealed override void SendDamage(in DamageSenderArguments arguments)
    {
        if (Next is not null && IsNeedStartNextSender(arguments)) Next.SendDamage(arguments);
    }

    protected abstract bool IsNeedStartNextSender(in DamageSenderArguments arguments);
}
