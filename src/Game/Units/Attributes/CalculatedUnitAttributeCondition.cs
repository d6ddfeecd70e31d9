/*
 * Pairs a mark with the condition over a unit's marks that decides whether UnitAttributesState
 * gives or takes it.
 */
using Arena.Game.Units.Conditions;

namespace Arena.Game.Units.Attributes;

public sealed class CalculatedUnitAttributeCondition(UnitAttribute attribute, IAttributeCondition condition)
    : ICalculatedUnitAttributeCondition
{
    public UnitAttribute Attribute => attribute;
    public bool CanApplyAttribute(ReadOnlySpan<UnitAttribute> unitAttributes) => condition.IsPassed(unitAttributes);
}
