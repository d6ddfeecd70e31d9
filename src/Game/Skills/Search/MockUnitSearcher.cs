namespace Arena.Game.Skills.Search;

/// <summary>Of skills that look for nobody.</summary>
public sealed class MockUnitSearcher : IUnitSearcher
{
    public bool CanSearch => true;
    public bool AvailableWithoutTargets => true;
    public IReadOnlyList<IUnit> GetUnits() => [];
}
