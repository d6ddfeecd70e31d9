/*
 * Holds the unit presets in a list and searches it in order.
 */
namespace Arena.Game.Levels.Research;

public sealed class AllUnitsDatabase : AuthoredAsset, IUnitsDatabase
{
    public AllUnitsDatabase(params IEnumerable<UnitPreset> units) => Units.AddRange(units);

    public List<UnitPreset> Units { get; } = [];
    public IReadOnlyList<UnitPreset> AllUnits => Units;
    public IReadOnlyList<UnitPreset> FindAll(Predicate<UnitPreset> predicate) => Units.FindAll(predicate);
    /// <summary>
    /// The first match wins, and null means that no preset has this id.
    /// </summary>
    public UnitPreset? Find(UnitId unitId) => Units.Find(unit => unit.Id == unitId);
}
