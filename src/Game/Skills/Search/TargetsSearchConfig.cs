namespace Arena.Game.Skills.Search;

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
