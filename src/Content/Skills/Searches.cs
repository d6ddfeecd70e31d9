using Arena.Game.Skills.Search;
using Arena.Game.Units.Attributes;
using Arena.Game.Units.Conditions;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;

namespace Arena.Content.Skills;

/// <summary>Whom skills look for.</summary>
internal static class Searches
{
    private const int Crowd = 99;

    /// <summary>The skill goes without anybody, too.</summary>
    public static SearchUnitConfig Anybody(float distance) => Around(distance, fewest: 0, halfAngle: 180);

    /// <summary>Somebody has to be there, wherever he stands.</summary>
    public static SearchUnitConfig Somebody(float distance) => Around(distance, fewest: 1, halfAngle: 180);

    public static SearchUnitConfig SomebodyAhead(float distance) => Around(distance, fewest: 1, halfAngle: 40);

    /// <summary>Others in between are no obstacle: whoever is near can be struck.</summary>
    private static SearchUnitConfig Around(float distance, int fewest, float halfAngle) => new()
    {
        TargetsCount = new(fewest, Crowd),
        UnitConditions = new UnitAndCondition(),
        TargetConditions = new UnitAttributesCondition(new AttributesAndCondition(
            new AttributesCondition(UnitAttributesUtility.Dying, Excluded), new AttributesCondition(UnitAttributesUtility.Dead, Excluded))),
        AllowObstaclesBetween = true,
        AngleScanVolumeConfig = new() { AvailableDistance = new(0, distance), HorizontalViewAngle = halfAngle, VerticalViewAngle = 90 },
    };
}
