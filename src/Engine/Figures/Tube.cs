namespace Arena.Engine.Figures;

/// <summary>Which bones carry a point of the bind pose. <paramref name="mark"/> is the mark of its ring.</summary>
public delegate BoneWeights Weighting(Vector3 point, float mark);

/// <summary>A closed surface through rings. Limbs are written for the right side; a left one is the mirror image.</summary>
public sealed record Tube(CrossSection[] Rings, int Segments, Weighting Weights)
{
    public BodyPart Part { get; init; } = BodyPart.Swatch;
    public Swatch Swatch { get; init; }
    public bool IsLeft { get; init; }

    /// <summary>How far a point is moved out of the surface: muscles, nose, brow.</summary>
    public Func<Vector3, float>? Relief { get; init; }
}
