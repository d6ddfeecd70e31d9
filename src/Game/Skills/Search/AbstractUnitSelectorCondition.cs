namespace Arena.Game.Skills.Search;

/// <summary>Judges a group of units as a whole: it returns those who pass.</summary>
public abstract class AbstractUnitSelectorCondition
{
    public IReadOnlyList<IUnit> SelectAvailable(IReadOnlyList<IUnit> units) => units.Count == 0 ? [] : OnCheckCondition(units);

    protected abstract IReadOnlyList<IUnit> OnCheckCondition(IReadOnlyList<IUnit> units);
}
