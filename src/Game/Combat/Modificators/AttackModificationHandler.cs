using Arena.Game.Combat.Handlers;

namespace Arena.Game.Combat.Modificators;

/// <summary>Changes hits on their way to the unit: armour, resistance, weak spots.</summary>
public sealed class AttackModificationHandler(IUnit unit, AttackModificationHandlerBuilder builder) : LinearDamageHandler(unit)
{
    public override string Name => builder.HandlerName;

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!builder.Condition.CanRun(Unit, receivedDamage.Data.Attributes)) return;
        foreach (var modificator in builder.Modificators) modificator.Modify(receivedDamage);
    }
}
