namespace Arena.Engine.Scenery;

/// <summary>Colours from the horizon up, and what hangs there.</summary>
public sealed record Sky
{
    public Paint Low { get; init; } = 0xFAB280;
    public Paint Middle { get; init; } = 0xED7375;
    public Paint High { get; init; } = 0x6B478F;

    /// <summary>Sun or moon. It belongs to a direction, not to a place on the screen; none without a direction.</summary>
    public Vector3 Disc { get; init; }

    public Paint DiscPaint { get; init; } = 0xFFE6A8;
    public float DiscSize { get; init; } = 0.1f;

    /// <summary>A wider disc behind it, where the air glows.</summary>
    public Paint? Corona { get; init; }

    public int Clouds { get; init; }

    /// <summary>Long thin clouds low over the horizon.</summary>
    public int Streaks { get; init; }

    public Paint CloudPaint { get; init; } = 0xFFFFFF;
    public int Stars { get; init; }
}
