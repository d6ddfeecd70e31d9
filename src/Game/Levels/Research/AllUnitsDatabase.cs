namespace Arena.Game.Levels.Research;

public sealed class AllUnitsDatabase : AuthoredAsset, IUnitsDatabase
{
    private readonly List<UnitPreset> _units = [];

    public AllUnitsDatabase(params IEnumerable<UnitPreset> units) => _units.AddRange(units);

    public IReadOnlyList<UnitPreset> AllUnits => _units;
    public IReadOnlyList<UnitPreset> FindAll(Predicate<UnitPreset> predicate) => _units.FindAll(predicate);
    public UnitPreset? Find(UnitId unitId) => _units.Find(unit => unit.Id == unitId);
}
