namespace Arena.Engine.Animation;

/// <summary>Parameters and triggers that every animator understands by itself. All others come from its controller.</summary>
public static class AnimatorNames
{
    public const string Interrupt = "interrupt";
    public const string IdleStyle = "IdleStyle";
    public const string IdleStyleId = "IdleStyleId";
    public const string MoveStyle = "MoveStyle";

    /// <summary>0 stands, 1 runs as fast as it can. Negative walks backwards.</summary>
    public const string MovementSpeed = "MovementSpeed";

    /// <summary>How fast the legs go.</summary>
    public const string MoveSpeedCorrector = "MoveSpeedCorrector";
    public const string MoveSide = "MoveSide";
    public const string MoveForward = "MoveForward";
    public const string Falling = "Falling";

    /// <summary>While true, the figure turns on the spot.</summary>
    public const string Rotate = "Rotate";

    /// <summary>How fast it turns, from -1 (left) to 1 (right).</summary>
    public const string RotateDirection = "RotateDirection";
    public const string StartRotate = "StartRotate";
}
