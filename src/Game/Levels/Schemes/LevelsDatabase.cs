/*
 * Holds the authored levels and schemes and offers them through two interfaces, one for the order
 * of the campaign and one for the schemes. The order of levels is not stored but flattened from
 * the families.
 */
namespace Arena.Game.Levels.Schemes;

public interface ILevelsDatabase
{
    IReadOnlyList<LevelStructure> AllLevels { get; }
    IReadOnlyList<LevelFamily> LevelFamilies { get; }
}

public interface ISchemesDatabase
{
    IReadOnlyList<LevelScheme> AllSchemes { get; }
    IReadOnlyList<LevelSchemesSet> LevelSchemes { get; }
}

public sealed class LevelsDatabase : AuthoredAsset, ILevelsDatabase, ISchemesDatabase
{
    public LevelFamilySet LevelFamilySet { get; set; } = new([]);
    public IReadOnlyList<LevelFamily> LevelFamilies => LevelFamilySet.LevelFamilies;

    /// <summary>Makes every level the debug level.</summary>
    public bool EnableDebug { get; set; }

    public LevelStructure? DebugLevel { get; set; }

    /// <summary>By number.</summary>
    public IReadOnlyList<LevelScheme> Schemes { get; set; } = [];

    public IReadOnlyList<LevelSchemesSet> LevelSchemes { get; set; } = [];

    /// <summary>
    /// Builds a new list at each read, so keep the result where it is needed often. Families of 3
    /// and 2 levels give 5, the fourth being the first of the second family. The debug level
    /// replaces this list but not LevelFamilies.
    /// </summary>
    public IReadOnlyList<LevelStructure> AllLevels =>
        EnableDebug && DebugLevel is not null ? [DebugLevel] : [.. LevelFamilies.SelectMany(family => family.Levels)];

    IReadOnlyList<LevelScheme> ISchemesDatabase.AllSchemes => Schemes;
}
