/*
 * Runs a hit through a list of modifiers if it meets the builder's condition. The modifiers are
 * created once, with the handler, and change the damage object in place.
 */
using Arena.Game.Combat.Handlers;

namespace Arena.Game.Combat.Modificators;

/// <summary>Changes hits on their way to the unit: armour, resistance, weak spots.</summary>
public sealed class AttackModificationHandler(IUnit unit, AttackModificationHandlerBuilder builder) : LinearDamageHandler(unit)
{
    private readonly List<IAttackModificator> _modificators = builder.Modificators.ConvertAll(data => data.CreateModificator());

    public override string Name => builder.Name;

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!builder.Condition.CanRun(Unit, receivedDamage.Data.Attributes)) return;
        // Order counts: 15 damage times 0.5 and then 2 gives 7 and 14, the other way round 30 and
        // 15.
        foreach (var modificator in _modificators) modificator.Modify(receivedDamage);
    }
}
