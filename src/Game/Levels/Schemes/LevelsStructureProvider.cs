/*
 * Maps an endless level number to the authored list. The constructor splits the levels into a
 * first pass and a repeated part, and Get runs through the first once and then circles in the
 * second. The family lookup goes through Get, so both accept the same numbers.
 */
namespace Arena.Game.Levels.Schemes;

/// <summary>The order of the campaign. Levels are counted from 1, without an end.</summary>
public interface ILevelsStructureProvider
{
    IReadOnlyList<LevelStructure> Levels { get; }
    IReadOnlyList<LevelFamily> LevelFamilies { get; }
    LevelStructure Get(int index);

    /// <summary>None for a level that is only being tried.</summary>
    LevelFamily? GetLevelFamily(int index);
}

public sealed class LevelsStructureProvider : ILevelsStructureProvider
{
    private readonly LevelStructure[] _firstPass;
    private readonly LevelStructure[] _repeated;

    public LevelsStructureProvider(LevelsGeneratorConfig database)
    {
        // Read once: the list and the two arrays made from it do not follow a later change of the
        // debug switch.
        Levels = database.Levels.AllLevels;
        LevelFamilies = database.Levels.LevelFamilies;
        // A level marked Any lands in both arrays.
        _firstPass = [.. Levels.Where(level => level.OnLoopType != LevelLoopType.RepeatOnly)];
        _repeated = [.. Levels.Where(level => level.OnLoopType != LevelLoopType.FirstPassOnly)];
    }

    public IReadOnlyList<LevelStructure> Levels { get; }
    public IReadOnlyList<LevelFamily> LevelFamilies { get; }

    public LevelStructure Get(int index)
    {
        if (index < 1) throw new ArgumentOutOfRangeException(nameof(index), "Levels are counted from 1.");
        if (index <= _firstPass.Length) return _firstPass[index - 1];
        if (_repeated.Length == 0)
            throw new ConfigurationException($"There is no level {index}: none of the levels is repeated after the first pass.");
        // With 10 levels in the first pass and 4 repeated, level 11 gives index 0, level 14 index
        // 3 and level 15 index 0 again.
        return _repeated[(index - _firstPass.Length - 1) % _repeated.Length];
    }

    public LevelFamily? GetLevelFamily(int index)
    {
        // Compared by reference, so the family must hold this very object.
        var level = Get(index);
        return LevelFamilies.FirstOrDefault(family => family.Levels.Contains(level));
    }
}
