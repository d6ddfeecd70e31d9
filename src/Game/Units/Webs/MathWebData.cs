namespace Arena.Game.Units.Webs;

/// <summary>How a web line flies to its target, or falls off it.</summary>
public sealed record MathWebData
{
    /// <summary>Seconds from the shortest to the longest way.</summary>
    public Vector2 SpawnDuration { get; init; } = new(0.08f, 0.25f);

    /// <summary>Metres of the shortest and the longest way.</summary>
    public Vector2 SpawnDistance { get; init; } = new(2, 15);

    /// <summary>Size of the waves over the time of the phase.</summary>
    public Curve SpawnFadeFactor { get; init; } = Curve.Constant(1);

    /// <summary>In metres, drawn for each web.</summary>
    public Vector2 WaveAmplitude { get; init; } = new(0.2f, 0.5f);

    // Each of them over the way along the line.
    public Curve WaveVerticalAmplitudeFadeFactor { get; init; } = Curve.Constant(1);
    public Curve WaveHorizontalAmplitudeFadeFactor { get; init; } = Curve.Constant(1);
    public Curve WaveFrequencyFadeFactor { get; init; } = Curve.Constant(1);

    /// <summary>Metres of half a wave.</summary>
    public float WaveFrequency { get; init; } = 1.5f;

    /// <summary>Metres a second by which loose ends fall.</summary>
    public float Gravity { get; init; } = 4;

    /// <summary>For each metre.</summary>
    public int PointsDensity { get; init; } = 4;

    /// <summary>Tag of the effect that shows where the web hits; empty for none.</summary>
    public string ConnectWebEffect { get; init; } = "";

    public float GetDuration(float distance)
    {
        var (near, far) = (SpawnDistance.X, SpawnDistance.Y);
        var share = near == far ? 0 : Math.Clamp((distance - near) / (far - near), 0, 1);
        return float.Lerp(SpawnDuration.X, SpawnDuration.Y, share);
    }
}
