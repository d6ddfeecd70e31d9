namespace Arena.Game.Levels;

/// <summary>All kinds of units, heroes and enemies.</summary>
public interface IUnitsDatabase
{
    IReadOnlyList<UnitPreset> AllUnits { get; }
    IReadOnlyList<UnitPreset> FindAll(Predicate<UnitPreset> predicate);
    UnitPreset? Find(UnitId unitId);
}
