namespace Arena.Game.Combat.Handlers;

/// <summary>A skill that outranks the hit goes on.</summary>
public sealed class InterruptHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Try interrupt skills";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        args.InterruptAttack = Unit.CombatManager.CanInterrupt(receivedDamage.TemporaryData.Priority);
}
