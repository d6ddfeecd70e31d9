namespace Arena.Engine.Scenery;

/// <summary>A house of the background: outline and windows, no doors.</summary>
/// <param name="Top">Height of its roof above the ground of the place, wherever the house stands.</param>
public readonly record struct House(float Width, float Top, float Depth, Paint Wall)
{
    public Paint? Roof { get; init; }

    /// <summary>Metres from one window to the next, both ways.</summary>
    public float WindowPitch { get; init; } = 1.25f;

    /// <summary>No window is lit below this height, so that it stays calm behind the fighters' heads.</summary>
    public float DarkBelow { get; init; } = 5;

    public float Foot { get; init; } = -30;
    public bool HasInk { get; init; } = true;
}
