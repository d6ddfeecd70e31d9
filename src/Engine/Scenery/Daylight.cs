using Arena.Engine.Drawing;

namespace Arena.Engine.Scenery;

/// <summary>Light, air and sky of a place at one time of day.</summary>
public sealed record Daylight
{
    /// <summary>Null for the light in which everybody knows the place.</summary>
    public string? Time { get; init; }

    public Atmosphere Atmosphere { get; init; } = new();
    public Sky Sky { get; init; } = new();

    /// <summary>How much of the violet is taken out of the shade on walls; fighters keep it. From 0 to 1.</summary>
    public float ShadeSoftness { get; init; }

    /// <summary>How far the lamps of the place outshine this light, from 0, switched off, to 1.</summary>
    public float LampLight { get; init; }

    public bool LampsAreLit => LampLight > 0;

    /// <summary>How brightly the lit windows of the city shine, from 0 to 1.</summary>
    public float WindowGlow { get; init; } = 1;
}
