using Arena.Game.Skills.Search;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Skills;

/// <summary>Searches of skills that take hold of one enemy. None finds him while he is still on his way through a gate.</summary>
internal static class VictimSearches
{
    /// <summary>On his feet or in the air.</summary>
    public static SearchUnitConfig Up(float distance) => Searches.Somebody(distance).Without(Spawning, Laying);

    public static SearchUnitConfig Standing(float distance) => Up(distance).Without(InAir, FlyingUp, FlyingDown);

    /// <summary>A boss is too heavy.</summary>
    public static SearchUnitConfig Movable(float nearest, float farthest, float halfAngle = 180)
    {
        var search = Standing(farthest).Without(DamageChains.Unshakable);
        search.AngleScanVolumeConfig = search.AngleScanVolumeConfig! with
        {
            AvailableDistance = new(nearest, farthest),
            HorizontalViewAngle = halfAngle,
        };
        return search;
    }

    public static SearchUnitConfig Airborne(float distance) =>
        Up(distance).Without(DamageChains.Unshakable).Only(new AttributesCondition(InAir, Included));

    public static SearchUnitConfig Without(this SearchUnitConfig search, params UnitAttribute[] attributes) =>
        search.Only(new AttributesAndCondition([.. attributes.Select(attribute => new AttributesCondition(attribute, Excluded))]));

    private static SearchUnitConfig Only(this SearchUnitConfig search, IAttributeCondition condition)
    {
        search.TargetConditions = new UnitAndCondition(search.TargetConditions, new UnitAttributesCondition(condition));
        return search;
    }
}
