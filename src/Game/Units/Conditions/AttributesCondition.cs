/*
 * Passes when one mark is among a unit's marks, or with Excluded when it is missing.
 */
namespace Arena.Game.Units.Conditions;

public sealed class AttributesCondition(UnitAttribute attribute, AttributeConditionOperator conditionOperator) : IAttributeCondition
{
    public bool IsPassed(ReadOnlySpan<UnitAttribute> unitAttributes) =>
        UnitAttributesUtility.PassedCondition(unitAttributes, attribute, conditionOperator);
}
