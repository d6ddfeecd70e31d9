namespace Arena.Content.Arenas.Parts;

/// <summary>Parked vehicles; they point to -x.</summary>
internal static class Vehicles
{
    private static readonly Paint Headlight = 0xFFF0B8;
    private static readonly Paint Taillight = 0xE0513C;
    private static readonly Paint Chrome = 0xCFC8D4;

    public static void Van(this Spot spot, Paint paint, Paint glass)
    {
        spot.Chassis(paint);
        spot.Box(0.25f, 0.92f, 0, 3.5f, 1.05f, 1.6f, paint, top: 0.96f);
        spot.Box(-1.5f, 1.1f, 0, 0.9f, 0.6f, 1.63f, glass, ink: false, top: 0.8f);
    }

    private static void Chassis(this Spot spot, Paint paint)
    {
        for (var i = 0; i < 4; i++)
        {
            var wheel = spot.At((i & 1) == 0 ? -1.25f : 1.25f, 0.34f, (i & 2) == 0 ? -0.72f : 0.72f).Tilted(90);
            wheel.Drum(0, -0.12f, 0, 0.34f, 0.24f, SceneryColors.Tyre, 10);
            wheel.Drum(0, -0.14f, 0, 0.17f, 0.28f, 0xD8D2C8, 8, ink: false);
        }

        spot.Box(0, 0.3f, 0, 4.1f, 0.62f, 1.62f, paint);
        spot.Box(0, 0.58f, 0, 4.13f, 0.07f, 1.65f, paint.Darker(0.3f), ink: false);
        foreach (var end in (ReadOnlySpan<float>)[-1, 1])
        {
            var light = end < 0 ? Headlight : Taillight;
            spot.Box(end * 2.06f, 0.56f, -0.55f, 0.05f, 0.18f, 0.3f, light, ink: false, glow: true);
            spot.Box(end * 2.06f, 0.56f, 0.55f, 0.05f, 0.18f, 0.3f, light, ink: false, glow: true);
            spot.Box(end * 2.05f, 0.3f, 0, 0.14f, 0.16f, 1.66f, Chrome, ink: false);
        }
    }
}
