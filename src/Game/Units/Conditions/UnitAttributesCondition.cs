/*
 * Lets a condition over marks judge a unit by its current ones.
 */
namespace Arena.Game.Units.Conditions;

public sealed class UnitAttributesCondition(IAttributeCondition attributesCondition) : IUnitCondition
{
    public bool IsPassed(IUnit unit) => attributesCondition.IsPassed(unit.State.Attributes.Attributes);
}
