namespace Arena.Content.Arenas.Light;

internal static class SiteLight
{
    public static readonly Daylight Noon = new()
    {
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(-0.34f, 0.90f, -0.26f)),
            Shade = new(0.54f, 0.50f, 0.76f),
            Rim = new(0.42f, 0.42f, 0.36f),
            Fog = Color.FromHex(0xBFE2EF),
            FogStart = 16,
            FogLength = 85,
            MaximumFog = 0.80f,
        },
        ShadeSoftness = 0.15f,
        Sky = new() { Low = 0xC6EAF2, Middle = 0x66BCE8, High = 0x2C7CC8, Clouds = 11 },
    };

    public static readonly Daylight Sunset = new()
    {
        Time = "sunset",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.72f, 0.58f, 0.38f)),
            Light = new(0.98f, 0.81f, 0.82f),
            Shade = new(0.54f, 0.44f, 0.74f),
            Fog = Color.FromHex(0xF0A08A),
            FogStart = 16,
            FogLength = 85,
            MaximumFog = 0.80f,
        },
        Sky = new()
        {
            Low = 0xFFBE7C, Middle = 0xEE7A7C, High = 0x6A4A9C,
            Disc = new(0.30f, 0.09f, 1), DiscPaint = 0xFFEFB0, DiscSize = 0.12f, Corona = 0xFDB884,
            Streaks = 13, CloudPaint = 0xF99A88,
        },
    };

    public static readonly Daylight Night = new()
    {
        Time = "night",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(-0.34f, 0.90f, -0.26f)),
            Light = new(0.66f, 0.53f, 0.55f),
            Shade = new(0.50f, 0.44f, 0.72f),
            Rim = new(0.60f, 0.42f, 0.22f),
            Fog = Color.FromHex(0x1F4A66),
            FogStart = 16,
            FogLength = 85,
            MaximumFog = 0.5f,
        },
        ShadeSoftness = 0.15f,
        LampLight = 1,
        Sky = new()
        {
            Low = 0x4C9A98, Middle = 0x20587A, High = 0x0E2346,
            Disc = new(0.34f, 0.16f, 1), DiscPaint = 0xF4F2DC, DiscSize = 0.07f, Corona = 0x3A7C8C,
            Stars = 130,
        },
    };
}
