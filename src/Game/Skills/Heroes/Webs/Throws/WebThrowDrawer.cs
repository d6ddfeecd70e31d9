namespace Arena.Game.Skills.Heroes.Webs.Throws;

/// <summary>Keeps the geometry of the hero's last throw, for whoever wants to look at it while developing.</summary>
public sealed class WebThrowDrawer : Component
{
    public float Radius { get; set; } = 3;

    /// <summary>Where the last turn ends: opposite the landing point.</summary>
    public Vector3 ThrowPosition { get; set; }

    public Vector3 TargetDirection { get; set; }
    public Vector3 ThrowedObjectDirection { get; set; }
    public float RotateAngle { get; set; }
    public float RotateToThrowAngle { get; set; }
}
