namespace Arena.Game.Combat.Handlers;

/// <summary>May end the chain for this hit.</summary>
public abstract class ConditionalDamageHandler(IUnit unit) : AbstractDamageHandler(unit)
{
    public sealed override void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments? args)
    {
        if (!IsValidArguments(args)) return;
        if (CanStartNextHandler(receivedDamage, args)) Next?.HandleDamage(receivedDamage, args);
    }

    protected abstract bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args);
}
