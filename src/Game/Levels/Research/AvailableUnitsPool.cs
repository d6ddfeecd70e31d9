/*
 * Keeps two stored lists of enemy kinds, the researched and the new, and turns their keys into
 * presets through the unit database. A kind enters through AddUnit or AddNewUnit, and
 * ResearchNewUnits moves it from the new list to the researched one. Nothing is cached here: each
 * query reads the preferences again.
 */
using Arena.Game.Foundation.Storage;
using Arena.Game.Levels.Schemes;

namespace Arena.Game.Levels.Research;

/// <summary>The kinds of enemies that may come.</summary>
public interface IAvailableUnits
{
    IReadOnlyList<UnitPreset> Units { get; }

    /// <summary>Those that come next time, before all others.</summary>
    IReadOnlyList<UnitPreset> NewUnits { get; }

    bool HasNew { get; }
    void AddUnit(UnitPreset unit);
    void AddNewUnit(UnitPreset unit);

    /// <summary>From now on they are like all others. Who isn't new is left out.</summary>
    void ResearchNewUnits(IReadOnlyList<UnitPreset> newUnits);
}

public sealed class AvailableUnitsPool : IAvailableUnits
{
    private const string ResearchedUnitsKey = "ResearchedUnits";
    private const string NewUnitsKey = "NewUnits";

    private readonly IUnitsDatabase _unitsDatabase;
    private readonly ILogger _logger;
    private readonly StoredUnitKeys _researched;
    private readonly StoredUnitKeys _new;

    /// <summary>Who is there from the start is known at once.</summary>
    public AvailableUnitsPool(LevelsGeneratorConfig config, IEncryptedPreferences preferences, ILogger logger)
    {
        (_unitsDatabase, _logger) = (config.Units, logger);
        _researched = new(preferences, ResearchedUnitsKey, logger);
        _new = new(preferences, NewUnitsKey, logger);
        // Runs at each construction; AddUnit skips kinds already stored, so the list doesn't grow.
        foreach (var unit in config.BaseAvailableUnits.AllUnits) AddUnit(unit);
    }

    public IReadOnlyList<UnitPreset> Units => Find(_researched);
    public IReadOnlyList<UnitPreset> NewUnits => Find(_new);
    /// <summary>
    /// Counts presets and not keys: a stored key that the database doesn't know doesn't make this
    /// true.
    /// </summary>
    public bool HasNew => NewUnits.Count > 0;

    public void AddUnit(UnitPreset unit)
    {
        if (!_researched.Has(unit)) _researched.Add(unit);
    }

    public void AddNewUnit(UnitPreset unit)
    {
        // A researched kind can't become new again, so unlocking it a second time has no effect.
        if (!_new.Has(unit) && !_researched.Has(unit)) _new.Add(unit);
    }

    public void ResearchNewUnits(IReadOnlyList<UnitPreset> newUnits)
    {
        foreach (var unit in newUnits)
        {
            if (!_new.Has(unit)) continue;
            // Added before it is removed, so a stop between the two steps leaves the kind in both
            // lists and not in neither.
            AddUnit(unit);
            _new.Remove(unit);
            _logger.Info($"Research unit {unit.SecretUniqueKey}");
        }
    }

    private IReadOnlyList<UnitPreset> Find(StoredUnitKeys stored)
    {
        var keys = stored.Read();
        // The result follows the order of the database, not that in which kinds were stored, and
        // unknown keys are left out.
        return _unitsDatabase.FindAll(unit => keys.Contains(unit.SecretUniqueKey));
    }
}
