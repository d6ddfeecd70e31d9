namespace Arena.Content.Arenas.Light;

internal static class MarketLight
{
    public static readonly Daylight Night = new()
    {
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.45f, 0.86f, -0.25f)),
            Light = new(0.47f, 0.49f, 0.76f),
            Shade = new(0.50f, 0.44f, 0.72f),
            Rim = new(0.55f, 0.38f, 0.22f),
            Fog = Color.FromHex(0x2F3470),
            MaximumFog = 0.62f,
        },
        ShadeSoftness = 0.2f,
        LampLight = 1,
        Sky = new()
        {
            Low = 0x7A5FA6,
            Middle = 0x35418C,
            High = 0x171D50,
            Disc = new(-0.29f, 0.155f, 1),
            DiscPaint = 0xFFF2CF,
            DiscSize = 0.07f,
            Stars = 90,
        },
    };

    public static readonly Daylight Morning = new()
    {
        Time = "morning",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.62f, 0.74f, -0.26f)),
            Light = new(1.12f, 1.05f, 0.90f),
            Shade = new(0.55f, 0.52f, 0.76f),
            Rim = new(0.45f, 0.42f, 0.32f),
            Fog = Color.FromHex(0xE4E6DC),
            MaximumFog = 0.62f,
        },
        ShadeSoftness = 0.25f,
        WindowGlow = 0.1f,
        Sky = new() { Low = 0xFFEFCE, Middle = 0xB4DEDC, High = 0x5CB0D0, Clouds = 8, CloudPaint = 0xFFF9EA },
    };

    public static readonly Daylight Sunset = new()
    {
        Time = "sunset",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(-0.72f, 0.60f, 0.34f)),
            Light = new(0.94f, 0.78f, 0.72f),
            Shade = new(0.54f, 0.44f, 0.72f),
            Fog = Color.FromHex(0xE88E78),
            MaximumFog = 0.62f,
        },
        LampLight = 0.3f,
        Sky = new()
        {
            Low = 0xFFC27A, Middle = 0xF07C6A, High = 0x7E4A94,
            Disc = new(-0.29f, 0.13f, 1), DiscPaint = 0xFFF0B8, DiscSize = 0.1f, Corona = 0xFBA878,
            Streaks = 11, CloudPaint = 0xF9A083,
        },
    };
}
