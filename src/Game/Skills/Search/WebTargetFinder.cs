using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Search;

/// <summary>Picks whom to shoot a web at: the enemy nearest to the line on which the unit looks.</summary>
public static class WebTargetFinder
{
    private static readonly IUnitCondition CanBeWebbed = new UnitAndCondition(new UnitAttributesCondition(new AttributesAndCondition(
        new AttributesCondition(UnitAttributesUtility.Dead, AttributeConditionOperator.Excluded),
        new AttributesCondition(UnitAttributesUtility.Dying, AttributeConditionOperator.Excluded),
        new AttributesCondition(UnitAttributesUtility.Laying, AttributeConditionOperator.Excluded))));

    /// <param name="unit">Who shoots.</param>
    /// <param name="findRange">Nearest and farthest along that line. A positive x looks ahead, any other aside and behind.</param>
    /// <param name="stageRange">The band of world x in which a target may stand.</param>
    public static IUnit? FindTarget(IUnit unit, Vector2 findRange, Vector2 stageRange) =>
        FindTargetInRange(unit, GetAvailableUnits(unit, findRange.X > 0), findRange, stageRange);

    public static IEnumerable<IUnit> GetAvailableUnits(IUnit unit, bool isFacingToTarget)
    {
        var alive = new List<IUnit>();
        UnitUtils.GetAliveTargets(unit, alive);
        return alive.Where(target => UnitUtils.IsFacingToTarget(unit, target.Body.Transform) == isFacingToTarget);
    }

    public static IUnit? FindTargetInRange(IUnit unit, IEnumerable<IUnit> targets, Vector2 validRange, Vector2 stageRange) => targets
        .Where(target => Vector2.Abs(validRange).IsBetween(UnitUtils.GetForwardDistance(unit, target)))
        .Where(target => stageRange.IsBetween(target.Body.Position.X) && IsTargetStateValid(target))
        .MinBy(target => UnitUtils.GetSideDistance(unit, target));

    public static bool IsTargetStateValid(IUnit item) => CanBeWebbed.IsPassed(item);
}
