namespace Arena.Engine.Animation;

/// <summary>How a figure is built, as multiples of the average body. Skeleton and mesh read the same figures.</summary>
public sealed record BodyProportions
{
    public static readonly BodyProportions Average = new();

    /// <summary>Size of the whole figure, clothes and steps included.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Thickness of muscles and fat; lengths stay.</summary>
    public float Bulk { get; init; } = 1;

    public float Shoulder { get; init; } = 1;
    public float Hip { get; init; } = 1;
    public float Waist { get; init; } = 1;
    public float Leg { get; init; } = 1.07f;

    public float Head { get; init; } = 1.12f;
    public float Hand { get; init; } = 1.12f;
    public float Foot { get; init; } = 1.1f;

    /// <summary>How far the neck is lowered into the shoulders, in metres.</summary>
    public float NeckDrop { get; init; } = 0.018f;

    /// <summary>How thick the load on the back is, in metres. Who lies on it doesn't lie flat.</summary>
    public float BackLoad { get; init; }
}
