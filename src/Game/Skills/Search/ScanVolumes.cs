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

[Flags]
public enum SearchDirection
{
    Forward = 1,
    Backward = 2,
    Left = 4,
    Right = 8,
}

/// <summary>How targets are ranked.</summary>
public sealed class TargetsSearchConfig
{
    /// <summary>The more, the less distance counts against direction.</summary>
    public float DistanceFactor { get; set; }

    /// <summary>What a target loses by standing aside, from 0 ahead to 1 behind.</summary>
    public Curve AngleFactor { get; set; } = Curve.Constant(0);

    public ForwardVectorType ForwardType { get; set; }
}

public enum ForwardVectorType
{
    BodyForward,

    /// <summary>The unit's input direction.</summary>
    Input,
}
