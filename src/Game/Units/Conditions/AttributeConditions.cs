/*
 * Holds the conditions that look for one mark on a unit or on a hit, and one that judges a hit and
 * its target together. The first two leave the comparison to the PassedCondition methods.
 */
using Arena.Game.Units.Attributes;

namespace Arena.Game.Units.Conditions;

public sealed class AttributesCondition(UnitAttribute attribute, AttributeConditionOperator conditionOperator) : IAttributeCondition
{
    public bool IsPassed(ReadOnlySpan<UnitAttribute> unitAttributes) =>
        UnitAttributesUtility.PassedCondition(unitAttributes, attribute, conditionOperator);
}

public sealed class DamageAttributeCondition(DamageAttribute attribute, AttributeConditionOperator conditionOperator) : IDamageAttributeCondition
{
    public bool IsPassed(IReadOnlyList<DamageAttribute> attributes) =>
        DamageAttributesUtility.PassedCondition(attributes, attribute, conditionOperator);
}

/// <summary>What is not asked for does not matter.</summary>
public sealed class CanPierceDamageCondition(IDamageAttributeCondition? attackCondition = null, IUnitCondition? attributesCondition = null)
    : ICanPierceDamageCondition
{
    /// <summary>
    /// A missing condition yields null, and null != false is true, so it passes; without both,
    /// every hit does.
    /// </summary>
    public bool IsPassed(AimedHit hit) =>
        attackCondition?.IsPassed(hit.Attributes) != false && attributesCondition?.IsPassed(hit.Unit) != false;
}
