namespace Arena.Game.Combat.Handlers;

/// <summary>The running skill ends here, unless it outranks the hit. Whatever spares a skill has to stand before this step.</summary>
public sealed class InterruptHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Try interrupt skills";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        args.InterruptAttack = Unit.CombatManager.CanInterrupt(receivedDamage.TemporaryData.Priority);
}
