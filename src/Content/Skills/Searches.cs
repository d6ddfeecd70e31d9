using Arena.Game.Skills.Search;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;

namespace Arena.Content.Skills;

/// <summary>Whom skills look for.</summary>
internal static class Searches
{
    private const int Crowd = 99;

    private static readonly UnitAttribute[] OutOfTheFight = [UnitAttributesUtility.Dying, UnitAttributesUtility.Dead];

    /// <summary>No ordinary hit reaches who is still on his way through a gate, or the boss between his stages.</summary>
    private static readonly UnitAttribute[] OutOfReach = [UnitAttributesUtility.Spawning, UnitAttributesUtility.Invulnerable];

    /// <summary>Blows pass over them.</summary>
    private static readonly UnitAttribute[] OffTheirFeet =
        [.. OutOfTheFight, UnitAttributesUtility.Laying, UnitAttributesUtility.InAir,
            UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown];

    /// <summary>The skill is also available without a target.</summary>
    public static SearchUnitConfig Anybody(float distance) => Around(distance, fewest: 0, halfAngle: 180, OutOfTheFight);

    /// <summary>Whoever can be struck from where he stands, if there is somebody.</summary>
    public static SearchUnitConfig AnybodyStanding(float distance) => Around(distance, fewest: 0, halfAngle: 180, OffTheirFeet);

    /// <summary>Somebody has to be there, wherever he stands.</summary>
    public static SearchUnitConfig Somebody(float distance) => Around(distance, fewest: 1, halfAngle: 180, OutOfTheFight);

    /// <summary>Somebody whom a hit can hurt now, even if he lies or flies.</summary>
    public static SearchUnitConfig Target(float distance) =>
        Around(distance, fewest: 1, halfAngle: 180, [.. OutOfTheFight, .. OutOfReach]);

    public static SearchUnitConfig StandingTarget(float distance) =>
        Around(distance, fewest: 1, halfAngle: 180, [.. OffTheirFeet, .. OutOfReach]);

    /// <summary>
    /// Somebody stands where the stick points, whichever way the hero looks. Four keys leave no gap between their directions.
    /// </summary>
    public static SearchUnitConfig SomebodyInTheWay(float distance)
    {
        var search = StandingTarget(distance);
        search.AngleScanVolumeConfig = search.AngleScanVolumeConfig! with { HorizontalViewAngle = 45, FollowsStick = true };
        return search;
    }

    /// <summary>For skills that carry the hero to his target: it stands inside the arena, with no wall or gate in between.</summary>
    public static SearchUnitConfig Reachable(float distance)
    {
        var search = StandingTarget(distance);
        search.AllowObstaclesBetween = false;
        search.ObstaclesLayers = UnitRules.Layers().CollisionLayer;
        return search;
    }

    /// <summary>Somebody whom a blow has just sent up.</summary>
    public static SearchUnitConfig Launched(float distance)
    {
        var search = Somebody(distance);
        search.TargetConditions = new UnitAttributesCondition(new AttributesCondition(UnitAttributesUtility.LaunchingUp, Included));
        return search;
    }

    /// <summary>Somebody on his feet, some way off, with nothing in between.</summary>
    public static SearchUnitConfig SomebodyInSight(float nearest, float farthest, float halfAngle)
    {
        var search = Around(farthest, fewest: 1, halfAngle, OffTheirFeet);
        search.AllowObstaclesBetween = false;
        search.AngleScanVolumeConfig =
            new() { AvailableDistance = new(nearest, farthest), HorizontalViewAngle = halfAngle, VerticalViewAngle = 90 };
        return search;
    }

    /// <summary>Somebody straight ahead, with nothing in between that would stop a run at him.</summary>
    public static SearchUnitConfig DownTheCorridor(float nearest, float farthest)
    {
        var search = Reachable(farthest);
        search.AngleScanVolumeConfig = null;
        search.MeshScanVolumeConfig = new()
        {
            Direction = SearchDirection.Forward,
            AvailableDistance = new(nearest, farthest),
            EllipseSegments = 8,
            CloseEllipse = new(1, 1.5f),
            FarEllipse = new(1.4f, 1.5f),
        };
        return search;
    }

    /// <summary>Others in between are no obstacle: whoever is near can be struck.</summary>
    private static SearchUnitConfig Around(float distance, int fewest, float halfAngle, UnitAttribute[] excluded) => new()
    {
        TargetsCount = new(fewest, Crowd),
        UnitConditions = new UnitAndCondition(),
        TargetConditions = new UnitAttributesCondition(new AttributesAndCondition(
            [.. excluded.Select(attribute => new AttributesCondition(attribute, Excluded))])),
        AllowObstaclesBetween = true,
        AngleScanVolumeConfig = new() { AvailableDistance = new(0, distance), HorizontalViewAngle = halfAngle, VerticalViewAngle = 90 },
    };
}
