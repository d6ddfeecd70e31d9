using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Search;

/// <summary>Whom a skill can be aimed at.</summary>
public sealed class SearchUnitConfig : AuthoredAsset
{
    /// <summary>Share of the full attack power.</summary>
    public float RequiredEnergy { get; set; }

    /// <summary>Fewest and most. With 0 the skill goes without a target too.</summary>
    public Vector2Int TargetsCount { get; set; }

    /// <summary>For the owner, to search at all.</summary>
    public required IUnitCondition UnitConditions { get; set; }

    /// <summary>For the owner, to find anybody.</summary>
    public IUnitCondition? UnitSearchConditions { get; set; }

    public required IUnitCondition TargetConditions { get; set; }

    /// <summary>Nobody looks whether the target can be seen.</summary>
    public bool AllowObstaclesBetween { get; set; }

    /// <summary>In place of units and walls.</summary>
    public LayerMask? ObstaclesLayers { get; set; }

    /// <summary>Off, the skill is there only while nobody is.</summary>
    public bool AllowUnitsInSearchArea { get; set; } = true;

    /// <summary>Exactly one of the two; the first one counts.</summary>
    public AngleScanVolumeConfig? AngleScanVolumeConfig { get; set; }

    public MeshScanVolumeConfig? MeshScanVolumeConfig { get; set; }

    /// <summary>In place of the game's own ranking.</summary>
    public TargetsSearchConfig? CustomSearchConfig { get; set; }

    /// <summary>A new one: it keeps what it works with.</summary>
    /// <param name="searchConfig">The game's own ranking.</param>
    public IVolumeScanner GetScanner(TargetsSearchConfig searchConfig)
    {
        if (AngleScanVolumeConfig is not null) return new AngleVolumeScanner(AngleScanVolumeConfig, CustomSearchConfig ?? searchConfig);
        return MeshScanVolumeConfig is null ? new MockVolumeScanner() : new MeshVolumeScanner(MeshScanVolumeConfig);
    }
}
