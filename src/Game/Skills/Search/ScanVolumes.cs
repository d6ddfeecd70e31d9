namespace Arena.Game.Skills.Search;

/// <summary>A sector of a spherical shell in front of the unit.</summary>
public sealed record AngleScanVolumeConfig
{
    /// <summary>Nearest and farthest.</summary>
    public Vector2 AvailableDistance { get; init; }

    /// <summary>In degrees to either side.</summary>
    public float HorizontalViewAngle { get; init; }

    public float VerticalViewAngle { get; init; }
    public bool LookBehind { get; init; }

    /// <summary>Lies where the unit's input points instead of where its body looks.</summary>
    public bool FollowsStick { get; init; }
}

/// <summary>An angle volume that several searches share.</summary>
public sealed class AngleScanVolumePreset : AuthoredAsset
{
    public AngleScanVolumeConfig? VolumeConfig { get; set; } = new();
}

public enum VolumeScanMethod
{
    Mesh,
    Angle,
}

/// <summary>A tube between two ellipses.</summary>
public sealed record MeshScanVolumeConfig
{
    public SearchDirection Direction { get; init; }

    /// <summary>Of the near and of the far ellipse.</summary>
    public Vector2 AvailableDistance { get; init; }

    public int EllipseSegments { get; init; }

    /// <summary>Half its width and half its height.</summary>
    public Vector2 CloseEllipse { get; init; }

    public Vector2 FarEllipse { get; init; }
}
