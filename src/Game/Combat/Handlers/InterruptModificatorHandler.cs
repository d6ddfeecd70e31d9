namespace Arena.Game.Combat.Handlers;

/// <summary>In some states hits always interrupt a unit, or never.</summary>
public sealed class InterruptModificatorHandler(IUnit unit, InterruptModificatorHandlerBuilder builder) : LinearDamageHandler(unit)
{
    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (builder.Condition.IsPassed(Unit)) args.InterruptAttack = builder.NewInterruptState;
    }
}
