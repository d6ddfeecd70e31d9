namespace Arena.Game.Levels.Schemes;

/// <summary>A place in the campaign's order of levels.</summary>
public sealed class LevelStructure
{
    public bool IsBoss { get; set; }
    public required SceneSelector Scene { get; set; }

    /// <summary>If null, one of the scene's schemes is picked at random.</summary>
    public LevelScheme? Scheme { get; set; }

    public LevelLoopType OnLoopType { get; set; }

    /// <summary>Shown for the level on the level strip.</summary>
    public Sprite? LevelImage { get; set; }

    public override string ToString() => Scene.Scene;
}

/// <summary>The campaign goes through its levels once, then for ever through those that repeat.</summary>
public enum LevelLoopType
{
    FirstPassOnly,
    RepeatOnly,
    Any,
}

/// <summary>Levels of one location.</summary>
/// <param name="FamilyId">Key of the location's name.</param>
/// <param name="Levels">In their order.</param>
public sealed record LevelFamily(string FamilyId, IReadOnlyList<LevelStructure> Levels);

/// <summary>All locations, in the order of the campaign.</summary>
public sealed record LevelFamilySet(IReadOnlyList<LevelFamily> LevelFamilies);

/// <summary>What may be played where.</summary>
public sealed record LevelSchemesSet(IReadOnlyList<SceneSelector> Scenes, IReadOnlyList<LevelScheme> AvailableSchemes);
