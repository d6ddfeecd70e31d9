namespace Arena.Content.Arenas.Light;

internal static class RooftopLight
{
    public static readonly Daylight Dusk = new()
    {
        Atmosphere = new() { FogLength = 95 },
        Sky = new() { Disc = new(-0.36f, 0.135f, 1), Streaks = 12, CloudPaint = 0xF28C78 },
    };

    public static readonly Daylight Morning = new()
    {
        Time = "morning",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.66f, 0.70f, -0.34f)),
            Light = new(1.06f, 1.03f, 0.94f),
            Shade = new(0.55f, 0.53f, 0.76f),
            Rim = new(0.45f, 0.42f, 0.32f),
            Fog = Color.FromHex(0xCDE6EC),
            FogLength = 105,
            MaximumFog = 0.76f,
        },
        ShadeSoftness = 0.2f,
        WindowGlow = 0.1f,
        Sky = new() { Low = 0xFFE9C4, Middle = 0xA6DCE4, High = 0x4FA3D2, Clouds = 9, CloudPaint = 0xFFF6E6 },
    };

    public static readonly Daylight Night = new()
    {
        Time = "night",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(-0.50f, 0.80f, -0.36f)),
            Light = new(0.48f, 0.52f, 0.84f),
            Shade = new(0.50f, 0.46f, 0.74f),
            Rim = new(0.40f, 0.46f, 0.62f),
            Fog = Color.FromHex(0x4A3078),
            FogLength = 95,
            MaximumFog = 0.5f,
        },
        ShadeSoftness = 0.2f,
        LampLight = 1,
        Sky = new()
        {
            // The city's lights colour the haze.
            Low = 0xC25A92, Middle = 0x5A3A94, High = 0x1C1650,
            Disc = new(-0.36f, 0.155f, 1), DiscPaint = 0xF4F2DC, DiscSize = 0.075f, Corona = 0x7A4AA2,
            Stars = 120,
        },
    };
}
