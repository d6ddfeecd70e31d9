using Arena.Game.Combat.Handlers;

namespace Arena.Content.Combat;

/// <summary>
/// Keeps hits from breaking off what an unshakable unit does: its blow would still be seen, and hurt nobody. Only a finisher stops it.
/// </summary>
public sealed class UnshakableHandler(IUnit unit) : LinearDamageHandler(unit)
{
    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.TemporaryData.Priority < Priorities.Finisher && Unit.State.Attributes.Has(DamageChains.Unshakable))
            receivedDamage.TemporaryData.Priority = Priorities.None;
    }
}
