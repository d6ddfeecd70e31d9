namespace Arena.Game.Skills.Search;

// The lists that these return are reused by the next call: copy what has to last.

/// <summary>Finds whom a unit could aim at, the best first.</summary>
public interface IUnitSearcher
{
    /// <summary>The owner has the attack power and is in the state for it.</summary>
    bool CanSearch { get; }

    bool AvailableWithoutTargets { get; }
    IReadOnlyList<IUnit> GetUnits();
}

/// <summary>Sorts out who is inside a volume around a unit.</summary>
public interface IVolumeScanner
{
    IReadOnlyList<IUnit> GetTargets(IUnit searcher, IReadOnlyList<IUnit> candidates);
    IReadOnlyList<Transform> GetTargets(Transform origin, Vector3 originOffset, IReadOnlyList<Transform> targets, Vector3 forwardDirection);
}

/// <summary>Makes searchers, for skills and for whatever else looks for targets.</summary>
public interface IUnitSearcherFactory
{
    IUnitSearcher Create(IUnit owner, SearchUnitConfig config);
}
