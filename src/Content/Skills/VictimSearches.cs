using Arena.Game.Skills.Search;
using static Arena.Game.Units.Attributes.AttributeConditionOperator;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Content.Skills;

/// <summary>Searches of skills that take hold of one enemy. None finds him while he is still on his way through a gate.</summary>
internal static class VictimSearches
{
    public static SearchUnitConfig OnTheGround(float distance) =>
        Searches.Target(distance).Without(InAir, FlyingUp, FlyingDown);

    public static SearchUnitConfig Standing(float distance) => OnTheGround(distance).Without(Laying).ExceptThrown();

    /// <summary>A boss is too heavy.</summary>
    public static SearchUnitConfig Movable(float nearest, float farthest) =>
        Standing(farthest).Without(DamageChains.Unshakable).Within(nearest, halfAngle: 180);

    /// <summary>Only while nobody is near enough for a blow: then the player means the one beside him.</summary>
    public static SearchUnitConfig Distant(float nearest, float farthest)
    {
        var search = Movable(nearest, farthest);
        search.UnitConditions = new NobodyWithin(Combos.HeroReach);
        return search;
    }

    public static SearchUnitConfig Airborne(float distance, float halfAngle) => Searches.Target(distance)
        .Without(Laying, DamageChains.Unshakable).Only(new AttributesCondition(InAir, Included)).Within(nearest: 0, halfAngle);

    /// <summary>
    /// Leaves out whom a blow is throwing up. His feet are on the floor for a moment longer, but what is meant for there would miss him.
    /// </summary>
    public static SearchUnitConfig ExceptThrown(this SearchUnitConfig search) => search.Only(new NotThrown());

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

    private static SearchUnitConfig Only(this SearchUnitConfig search, IAttributeCondition condition) =>
        search.Only(new UnitAttributesCondition(condition));

    private static SearchUnitConfig Only(this SearchUnitConfig search, IUnitCondition condition)
    {
        search.TargetConditions = new UnitAndCondition(search.TargetConditions, condition);
        return search;
    }
}
