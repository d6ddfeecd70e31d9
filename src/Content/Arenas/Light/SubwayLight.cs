namespace Arena.Content.Arenas.Light;

internal static class SubwayLight
{
    public static readonly Daylight Lamps = new()
    {
        Atmosphere = new()
        {
            // Lamps under the ceiling.
            Sun = Vector3.Normalize(new(0.34f, 0.88f, -0.34f)),
            Light = new(1.02f, 1.06f, 0.98f),
            Shade = new(0.52f, 0.52f, 0.68f),
            Rim = new(0.42f, 0.44f, 0.32f),
            Fog = Color.FromHex(0x8FA698),
            FogStart = 12,
            MaximumFog = 0.5f,
        },
        ShadeSoftness = 0.6f,
        LampLight = 1,
        Sky = new() { Low = 0x2A3340, Middle = 0x2A3340, High = 0x2A3340 },
    };

    public static readonly Daylight Morning = new()
    {
        Time = "morning",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(-0.46f, 0.82f, -0.34f)),
            Light = new(1.10f, 1.02f, 0.88f),
            Shade = new(0.54f, 0.50f, 0.70f),
            Rim = new(0.46f, 0.42f, 0.28f),
            Fog = Color.FromHex(0xCDB893),
            FogStart = 12,
            MaximumFog = 0.5f,
        },
        ShadeSoftness = 0.6f,
        LampLight = 1,
        Sky = new() { Low = 0x2A3340, Middle = 0x2A3340, High = 0x2A3340 },
    };

    public static readonly Daylight Night = new()
    {
        Time = "night",
        Atmosphere = new()
        {
            Sun = Vector3.Normalize(new(0.34f, 0.88f, -0.34f)),
            Light = new(0.51f, 0.61f, 0.80f),
            Shade = new(0.50f, 0.48f, 0.70f),
            Rim = new(0.46f, 0.36f, 0.34f),
            Fog = Color.FromHex(0x26384E),
            FogStart = 12,
            MaximumFog = 0.5f,
        },
        ShadeSoftness = 0.4f,
        LampLight = 1,
        Sky = new() { Low = 0x16202E, Middle = 0x16202E, High = 0x16202E },
    };
}
