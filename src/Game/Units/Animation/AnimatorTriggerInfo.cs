namespace Arena.Game.Units.Animation;

/// <summary>Which animation to play: a trigger and the variant of its clip.</summary>
public sealed record AnimatorTriggerInfo(string ParameterName, int ParameterValue = 0)
{
    public static readonly AnimatorTriggerInfo None = new("");

    public bool IsEmpty => ParameterName.Length == 0;

    public override string ToString() => $"Animation(Key:{ParameterName} Value:{ParameterValue})";
}

/// <summary>A curve and what its 1 is worth.</summary>
public sealed record AnimatedCurveData(Curve Curve, float ValueScaler);
