namespace Arena.Game.Units;

/// <summary>How a hero stands in the lobby.</summary>
public sealed class UnitStandAnimationConfig
{
    public int Idle { get; set; }
    public Vector3 StandScale { get; set; } = Vector3.One;

    /// <summary>In degrees.</summary>
    public Vector3 StandRotation { get; set; }

    public Vector3 StandPosition { get; set; }

    /// <summary>Turned by hand, the figure goes round an axis so far in front of it.</summary>
    public float StandRotationAxisOffset { get; set; }
}
