using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Search;

/// <summary>Which units a skill can target.</summary>
public sealed class SearchUnitConfig : AuthoredAsset
{
    private VolumeScanMethod? _scanMethod;

    /// <summary>Share of the full attack power.</summary>
    public float RequiredEnergy { get; set; }

    /// <summary>Fewest and most. With 0 the skill goes without a target too.</summary>
    public Vector2Int TargetsCount { get; set; }

    /// <summary>The owner must pass it to search at all.</summary>
    public required IUnitCondition UnitConditions { get; set; }

    /// <summary>If the owner fails it, the search finds no units.</summary>
    public IUnitCondition? UnitSearchConditions { get; set; }

    public required IUnitCondition TargetConditions { get; set; }

    /// <summary>Skips the line-of-sight test.</summary>
    public bool AllowObstaclesBetween { get; set; }

    /// <summary>What blocks the line of sight; units and walls if null.</summary>
    public LayerMask? ObstaclesLayers { get; set; }

    /// <summary>If false, the skill is available only while the search finds no units.</summary>
    public bool AllowUnitsInSearchArea { get; set; } = true;

    /// <summary>Unless it is set: <see cref="VolumeScanMethod.Angle"/> if that is the only volume, else the mesh.</summary>
    public VolumeScanMethod ScanMethod
    {
        get => _scanMethod
            ?? (AngleScanVolumeConfig is not null && MeshScanVolumeConfig is null ? VolumeScanMethod.Angle : VolumeScanMethod.Mesh);
        set => _scanMethod = value;
    }

    /// <summary>Wins over the scan method.</summary>
    public AngleScanVolumePreset? AngleScanVolumePreset { get; set; }

    public AngleScanVolumeConfig? AngleScanVolumeConfig { get; set; }
    public MeshScanVolumeConfig? MeshScanVolumeConfig { get; set; }

    /// <summary>Overrides the global ranking.</summary>
    public TargetsSearchConfig? CustomSearchConfig { get; set; }

    /// <summary>The angle volume that the search uses; null if it uses none.</summary>
    public AngleScanVolumeConfig? AngleVolume =>
        AngleScanVolumePreset?.VolumeConfig ?? (ScanMethod == VolumeScanMethod.Angle ? AngleScanVolumeConfig : null);

    /// <summary>Returns a new scanner: each has buffers of its own.</summary>
    /// <param name="searchConfig">The global ranking.</param>
    public IVolumeScanner GetScanner(TargetsSearchConfig searchConfig)
    {
        if (AngleVolume is { } angle) return new AngleVolumeScanner(angle, CustomSearchConfig ?? searchConfig);
        if (ScanMethod == VolumeScanMethod.Mesh && MeshScanVolumeConfig is { } mesh) return new MeshVolumeScanner(mesh);
        return new MockVolumeScanner();
    }
}
