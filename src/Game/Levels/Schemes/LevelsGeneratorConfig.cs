using Arena.Game.Levels.Research;

namespace Arena.Game.Levels.Schemes;

/// <summary>Everything that levels are made from.</summary>
public sealed class LevelsGeneratorConfig : AuthoredAsset
{
    /// <summary>All units, heroes too.</summary>
    public required AllUnitsDatabase Units { get; set; }

    /// <summary>Enemies that may come from the start: at least one from near and one from afar.</summary>
    public required AllUnitsDatabase BaseAvailableUnits { get; set; }

    public required LevelsDatabase Levels { get; set; }
    public NewEnemiesConditionsDatabase NewEnemiesConditions { get; set; } = new();
}
