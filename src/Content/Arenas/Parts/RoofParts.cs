namespace Arena.Content.Arenas.Parts;

/// <summary>What stands about on roofs.</summary>
internal static class RoofParts
{
    public static void WaterTank(this Spot spot, Paint wood, Paint iron, Paint roof, float legs, float radius)
    {
        var aside = radius * 0.76f;
        for (var i = 0; i < 4; i++) spot.Box((i & 1) == 0 ? -aside : aside, 0, (i & 2) == 0 ? -aside : aside, 0.16f, legs, 0.16f, iron);
        spot.Box(0, legs, 0, radius * 1.95f, 0.14f, radius * 1.95f, iron);
        var foot = legs + 0.14f;
        spot.Drum(0, foot, 0, radius, radius * 1.6f, wood, 14);
        spot.Drum(0, foot + radius * 0.32f, 0, radius * 1.03f, 0.09f, iron, 14);
        spot.Drum(0, foot + radius * 1.15f, 0, radius * 1.03f, 0.09f, iron, 14);
        spot.Drum(0, foot + radius * 1.6f, 0, radius * 1.14f, radius * 0.65f, roof, 14, top: 0.02f);
    }

    public static void AirUnit(this Spot spot, Paint? paint = null)
    {
        spot.Box(0, 0, 0, 1.8f, 0.12f, 1.9f, SceneryColors.Dark);
        spot.Box(0, 0.12f, 0, 1.6f, 1.1f, 1.7f, paint ?? SceneryColors.Steel);
        spot.Drum(0, 1.22f, 0, 0.55f, 0.08f, SceneryColors.Slate);
        for (var i = 0; i < 4; i++) spot.Box(0, 0.4f + i * 0.17f, -0.86f, 1.2f, 0.06f, 0.04f, SceneryColors.Slate, ink: false);
    }

    public static void Vent(this Spot spot, float height)
    {
        spot.Drum(0, 0, 0, 0.2f, height, SceneryColors.Steel, 9);
        spot.Drum(0, height, 0, 0.34f, 0.22f, SceneryColors.Steel.Darker(0.1f), 9, top: 0.35f);
    }

    public static void Chimney(this Spot spot, float height, Paint brick, Paint cap)
    {
        spot.Box(0, 0, 0, 0.9f, height, 0.9f, brick);
        spot.Box(0, height, 0, 1.1f, 0.18f, 1.1f, cap);
    }

    public static void Antenna(this Spot spot, float height)
    {
        spot.Box(0, 0, 0, 0.07f, height, 0.07f, SceneryColors.Slate);
        for (var i = 0; i < 4; i++)
            spot.Box(0, height - 0.2f - i * 0.28f, 0, 1.3f - i * 0.2f, 0.05f, 0.05f, SceneryColors.Slate, ink: false);
    }

    public static void Dish(this Spot spot, float radius, Paint paint)
    {
        spot.Box(0, 0, 0.25f, 0.12f, radius * 1.2f, 0.12f, SceneryColors.Slate);
        var dish = spot.At(0, radius * 1.5f, 0, 25).Tilted(-60);
        dish.Drum(0, 0, 0, radius * 0.45f, radius * 0.35f, paint.Darker(0.12f), 14, top: 2.2f);
        dish.Beam(new(0, radius * 0.3f, 0), new(0, radius * 1.1f, 0), 0.06f, SceneryColors.Slate, ink: false);
    }

    /// <summary>A long box with something green in it.</summary>
    public static void Planter(this Spot spot, float width, Paint box, Paint leaves)
    {
        spot.Box(0, 0, 0, width, 0.45f, 0.55f, box);
        var bushes = (int)(width / 0.55f);
        for (var i = 0; i < bushes; i++)
            spot.Ball(
                (i + 0.5f - bushes / 2f) * width / bushes, 0.62f + i % 2 * 0.1f, 0, 0.38f, 0.75f + i * 2 % 3 * 0.16f,
                leaves, leaves.Mix(0x2A2050, 0.45f), glow: false);
    }
}
