/*
 * Remembers in the preferences which enemy kinds were chosen for a level and the number of that
 * level. The two are separate entries, so a caller has to set and clear them separately.
 */
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Levels.Research;

/// <summary>Kinds of enemies that belong to one level, and which level that is.</summary>
public interface IStoredUnits
{
    void Reset();
    IReadOnlyList<UnitPreset> Units { get; }

    /// <summary>-1 for none.</summary>
    int Level { get; set; }

    void AddUnit(UnitPreset unit);
}

public sealed class StoredUnits(IUnitsDatabase unitsDatabase, IEncryptedPreferences preferences, ILogger logger) : IStoredUnits
{
    private const string StorageKey = "storedUnitsForCurrentLevel";
    private const string LevelKey = StorageKey + "_level";
    private const int NoLevel = -1;

    private readonly StoredUnitKeys _keys = new(preferences, StorageKey, logger);

    /// <summary>
    /// Keeps the stored order and repeats, unlike the available units, which follow the database.
    /// Keys without a preset are dropped.
    /// </summary>
    public IReadOnlyList<UnitPreset> Units =>
        [.. _keys.Read().Select(key => unitsDatabase.AllUnits.FirstOrDefault(unit => unit.SecretUniqueKey == key)).OfType<UnitPreset>()];

    public int Level
    {
        get => preferences.GetInt(LevelKey, NoLevel);
        set => preferences.SetInt(LevelKey, value);
    }

    /// <summary>
    /// Empties the list of kinds only; Level keeps its value.
    /// </summary>
    public void Reset() => _keys.Clear();
    public void AddUnit(UnitPreset unit) => _keys.Add(unit);
}
