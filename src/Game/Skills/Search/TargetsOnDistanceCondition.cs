namespace Arena.Game.Skills.Search;

/// <summary>Takes the whole group when any two bodies of it are so far apart. Each body counts as a pair with itself, too.</summary>
public sealed class TargetsOnDistanceCondition(Vector2 distance) : AbstractUnitSelectorCondition
{
    public static bool AllowedDistanceCondition(IUnit unit1, IUnit unit2, Vector2 allowedDistance) =>
        allowedDistance.IsBetween(UnitUtils.DistanceBetweenColliders(unit1, unit2));

    protected override IReadOnlyList<IUnit> OnCheckCondition(IReadOnlyList<IUnit> units)
    {
        for (var i = 0; i < units.Count; i++)
            for (var j = i; j < units.Count; j++)
                if (AllowedDistanceCondition(units[i], units[j], distance))
                    return units;
        return [];
    }
}
