using Arena.Game.Skills.Search;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Skills;

/// <summary>Searches of skills that take hold of one enemy. None finds him while he is still on his way through a gate.</summary>
internal static class VictimSearches
{
    public static SearchUnitConfig OnTheGround(float distance) =>
        Searches.Somebody(distance).Without(Spawning, InAir, FlyingUp, FlyingDown);

    public static SearchUnitConfig Standing(float distance) => OnTheGround(distance).Without(Laying);

    /// <summary>A boss is too heavy.</summary>
    public static SearchUnitConfig Movable(float nearest, float farthest, float halfAngle = 180) =>
        Standing(farthest).Without(DamageChains.Unshakable).Within(nearest, halfAngle);

    public static SearchUnitConfig Airborne(float distance, float halfAngle) => Searches.Somebody(distance)
        .Without(Spawning, Laying, DamageChains.Unshakable).Only(new AttributesCondition(InAir, Included)).Within(nearest: 0, halfAngle);

    public static SearchUnitConfig Without(this SearchUnitConfig search, params UnitAttribute[] attributes) =>
        search.Only(new AttributesAndCondition([.. attributes.Select(attribute => new AttributesCondition(attribute, Excluded))]));

    private static SearchUnitConfig Within(this SearchUnitConfig search, float nearest, float halfAngle)
    {
        var volume = search.AngleScanVolumeConfig!;
        search.AngleScanVolumeConfig = volume with
        {
            AvailableDistance = new(nearest, volume.AvailableDistance.Y),
            HorizontalViewAngle = halfAngle,
        };
        return search;
    }

    private static SearchUnitConfig Only(this SearchUnitConfig search, IAttributeCondition condition)
    {
        search.TargetConditions = new UnitAndCondition(search.TargetConditions, new UnitAttributesCondition(condition));
        return search;
    }
}
