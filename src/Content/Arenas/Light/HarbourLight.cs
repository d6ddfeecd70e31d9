namespace Arena.Content.Arenas.Light;

internal static class HarbourLight
{
    public static readonly Daylight Morning = new()
    {
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.72f, 0.62f, -0.42f)),
            Shade = new(0.55f, 0.53f, 0.74f),
            Rim = new(0.45f, 0.42f, 0.30f),
            Fog = Color.FromHex(0xDDEBDC),
            FogLength = 125,
            MaximumFog = 0.70f,
        },
        ShadeSoftness = 0.3f,
        Sky = new()
        {
            Low = 0xFFEBC0,
            Middle = 0xB5E0D2,
            High = 0x62B4C6,
            Disc = new(-0.70f, 0.15f, 1),
            DiscPaint = 0xFFFBE0,
            DiscSize = 0.075f,
            Clouds = 8,
            CloudPaint = 0xFFF9EA,
        },
    };

    public static readonly Daylight Sunset = new()
    {
        Time = "sunset",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(-0.62f, 0.52f, 0.56f)),
            Light = new(1.04f, 0.88f, 0.72f),
            Shade = new(0.54f, 0.43f, 0.72f),
            Fog = Color.FromHex(0xF0A284),
            FogLength = 125,
            MaximumFog = 0.70f,
        },
        ShadeSoftness = 0.2f,
        Sky = new()
        {
            Low = 0xFFC470, Middle = 0xF2836C, High = 0x8A4E98,
            Disc = new(-0.22f, 0.07f, 1), DiscPaint = 0xFFF2B4, DiscSize = 0.12f, Corona = 0xFFD584,
            Streaks = 14, CloudPaint = 0xFFB08C,
        },
    };

    public static readonly Daylight Night = new()
    {
        Time = "night",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.50f, 0.80f, -0.36f)),
            Light = new(0.43f, 0.51f, 0.80f),
            Shade = new(0.50f, 0.46f, 0.74f),
            Rim = new(0.40f, 0.46f, 0.62f),
            Fog = Color.FromHex(0x22376E),
            FogLength = 125,
            MaximumFog = 0.5f,
        },
        ShadeSoftness = 0.2f,
        LampLight = 1,
        Sky = new()
        {
            Low = 0x4C66AA, Middle = 0x243C80, High = 0x101A48,
            Disc = new(-0.50f, 0.15f, 1), DiscPaint = 0xF4F2DC, DiscSize = 0.075f, Corona = 0x33508E,
            Stars = 120,
        },
    };
}
