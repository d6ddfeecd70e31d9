/*
 * Applies and removes the attributes listed in its builder on each hit that reaches it, whatever
 * the hit carries.
 */
namespace Arena.Game.Combat.Handlers;

/// <summary>Hits switch attributes of the unit on and off.</summary>
public sealed class UnitAttributesModificationHandler(IUnit unit, UnitAttributesModificationHandlerBuilder builder)
    : LinearDamageHandler(unit)
{
    public override string Name => builder.HandlerName.Length > 0 ? builder.HandlerName : "UnitAttributesModificator";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        foreach (var attribute in builder.AddAttributes) Unit.State.Attributes.TryApply(attribute);
        // Comes second, so removal has the last word on an attribute that stands in both lists.
        foreach (var attribute in builder.RemoveAttributes) Unit.State.Attributes.TryRemove(attribute);
    }
}
