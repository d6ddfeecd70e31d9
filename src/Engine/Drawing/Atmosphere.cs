namespace Arena.Engine.Drawing;

/// <summary>Light and air of a place.</summary>
public sealed record Atmosphere
{
    /// <summary>Direction to the sun or the moon.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(-0.62f, 0.82f, -0.30f));

    /// <summary>Multiplies every lit colour of the place; fighters keep their own.</summary>
    public Vector3 Light { get; init; } = Vector3.One;

    /// <summary>Multiplies what lies in shade: violet, never grey.</summary>
    public Vector3 Shade { get; init; } = new(0.52f, 0.46f, 0.70f);

    /// <summary>Multiplies the place while it is drawn, on top of the light that is baked into it.</summary>
    public Color Ambient { get; init; } = Color.White;

    /// <summary>The same for the colour and strength of the sun.</summary>
    public Vector3 Sunlight { get; init; } = Vector3.One;

    /// <summary>Added along the outline of fighters.</summary>
    public Vector3 Rim { get; init; } = new(0.50f, 0.42f, 0.30f);

    /// <summary>
    /// Direction to the light on whatever moves: half the sun, half a lamp over the camera's left shoulder, or fighters with the
    /// sun behind them would go dark.
    /// </summary>
    /// <param name="view">How the camera is turned.</param>
    public Vector3 LightIn(Quaternion view)
    {
        var lamp = Vector3.Normalize(view.Forward() * -0.55f - view.Right() * 0.60f + Vector3.UnitY * 0.70f);
        return Vector3.Normalize(Sun * 0.45f + lamp * 0.75f);
    }

    public Color Fog { get; init; } = Color.FromHex(0xF2A27E);
    public float FogStart { get; init; } = 9;
    public float FogLength { get; init; } = 75;
    public float MaximumFog { get; init; } = 0.82f;
}
