/*
 * Draws enemy kinds for waves from one bag per type. GetNext tries the new kinds first and then
 * the bag, and a drawn kind leaves all bags that hold it. A bag that runs empty is refilled from
 * the units available at that time.
 */
namespace Arena.Game.Levels.Research;

/// <summary>Which enemies a wave draws from where it names none.</summary>
public enum RandomEnemyType
{
    RandomAll,
    RandomRange,
    RandomMelee,
}

public interface IRandomPool
{
    UnitPreset GetNext(RandomEnemyType type);
}

/// <summary>
/// Hands out kinds of enemies by chance, none twice before all have come. New ones come first, each once.
/// </summary>
public sealed class TrueRandomPool : IRandomPool
{
    private readonly World _world;
    private readonly IAvailableUnits _availableUnits;
    private readonly List<UnitPreset> _newUnits;
    private readonly Dictionary<RandomEnemyType, List<UnitPreset>> _bags = [];

    public TrueRandomPool(IAvailableUnits availableUnits, World world)
    {
        (_availableUnits, _world) = (availableUnits, world);
        // A copy of its own, so handing out a new kind doesn't change what is stored as new.
        _newUnits = [.. availableUnits.NewUnits];
        var units = availableUnits.Units;
        foreach (var type in (ReadOnlySpan<RandomEnemyType>)[RandomEnemyType.RandomAll,
            RandomEnemyType.RandomMelee, RandomEnemyType.RandomRange])
            _bags[type] = OfType(units, type);
    }

    public UnitPreset GetNext(RandomEnemyType type) => TakeNew(type) ?? TakeFromBag(type);

    private UnitPreset? TakeNew(RandomEnemyType type)
    {
        var candidates = OfType(_newUnits, type);
        if (candidates.Count == 0) return null;
        var chosen = _world.Random.Pick(candidates);
        _newUnits.Remove(chosen);
        return chosen;
    }

    private UnitPreset TakeFromBag(RandomEnemyType type)
    {
        // Gives a bag that was empty at construction another chance, in case its type has been
        // researched since.
        if (_bags[type].Count == 0) Refill(type);
        if (_bags[type].Count == 0)
        {
            _world.Logger.Error($"Can't spawn enemy {type}, it's not researched!");
            // Without any kind of the wanted type, the wave gets one of another type instead of
            // none.
            return _world.Random.Pick(_availableUnits.Units);
        }

        var chosen = _world.Random.Pick(_bags[type]);
        // With A and B melee and C range, drawing range gives C: the range bag empties and is
        // refilled with C, while the common bag keeps A and B. Refilling adds to the list inside
        // the entry and doesn't replace the entry, so the loop over the dictionary stays valid.
        foreach (var (other, bag) in _bags)
            if (bag.Remove(chosen) && bag.Count == 0)
                Refill(other);
        return chosen;
    }

    private void Refill(RandomEnemyType type) => _bags[type].AddRange(OfType(_availableUnits.Units, type));

    /// <summary>
    /// Returns a new list in each case, so bags can lose items without touching the source.
    /// </summary>
    private static List<UnitPreset> OfType(IReadOnlyList<UnitPreset> units, RandomEnemyType type) => type switch
    {
        RandomEnemyType.RandomMelee => [.. units.Where(unit => unit.UnitType == EnemyType.Melee)],
        RandomEnemyType.RandomRange => [.. units.Where(unit => unit.UnitType == EnemyType.Range)],
        _ => [.. units],
    };
}
