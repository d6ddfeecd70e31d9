namespace Arena.Game.Combat.Handlers;

/// <summary>Always goes on to the next step.</summary>
public abstract class LinearDamageHandler(IUnit unit) : AbstractDamageHandler(unit)
{
    public sealed override void HandleDamage(DamageObject receivedDamage, DamageHandlerArguments? args)
    {
        if (!IsValidArguments(args)) return;
        ExecuteHandler(receivedDamage, args);
        Next?.HandleDamage(receivedDamage, args);
    }

    protected abstract void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args);
}
