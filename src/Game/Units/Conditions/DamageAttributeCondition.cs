/*
 * Passes when a hit's list has the mark with Included, or lacks it with Excluded.
 */
namespace Arena.Game.Units.Conditions;

public sealed class DamageAttributeCondition(DamageAttribute attribute, AttributeConditionOperator conditionOperator)
    : IDamageAttributeCondition
{
    public bool IsPassed(IReadOnlyList<DamageAttribute> attributes) =>
        DamageAttributesUtility.PassedCondition(attributes, attribute, conditionOperator);
}
