namespace Arena.Game.Cameras;

/// <summary>A roll of the view.</summary>
public sealed record EulerShakeSettings
{
    public float Duration { get; init; }

    /// <summary>Degrees at 1 of the curve.</summary>
    public float Scale { get; init; }

    public Curve? RotateCurve { get; init; }
}

public sealed record SlowMotionSettings
{
    /// <summary>In real seconds. 0 stands for the game's own duration.</summary>
    public float Duration { get; init; }

    /// <summary>Time scale over 0 to 1.</summary>
    public Curve? ScaleCurve { get; init; }
}

public sealed record ZoomSettings
{
    /// <summary>In real seconds. 0 means no zoom.</summary>
    public float Duration { get; init; }

    public float Zoom { get; init; }
    public bool PlayerInFocus { get; init; }
    public Curve? ZoomCurve { get; init; }
}

/// <summary>Zoom, slow motion and shake that an animation asks for together.</summary>
public sealed class GameEffectPreset : AuthoredAsset
{
    public bool Zoom { get; set; }
    public ZoomSettings ZoomConfig { get; set; } = new();
    public bool SlowMotion { get; set; }
    public SlowMotionSettings SlowMotionConfig { get; set; } = new();
    public bool Shake { get; set; }
    public float ShakeIntence { get; set; }
}
