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
    public IReadOnlyList<LevelFamily> LevelFamilies { get; set; } = [];

    /// <summary>Every level is the one below, for trying it.</summary>
    public bool EnableDebug { get; set; }

    public LevelStructure? DebugLevel { get; set; }

    /// <summary>By number.</summary>
    public IReadOnlyList<LevelScheme> Schemes { get; set; } = [];

    public IReadOnlyList<LevelSchemesSet> LevelSchemes { get; set; } = [];

    public IReadOnlyList<LevelStructure> AllLevels =>
        EnableDebug && DebugLevel is not null ? [DebugLevel] : [.. LevelFamilies.SelectMany(family => family.Levels)];

    IReadOnlyList<LevelScheme> ISchemesDatabase.AllSchemes => Schemes;
}
