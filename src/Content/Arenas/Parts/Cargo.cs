namespace Arena.Content.Arenas.Parts;

internal static class Cargo
{
    /// <summary>A closed container, its ribs along the long side.</summary>
    public static void Container(this Spot spot, Paint paint, float y = 0, float width = 6, float height = 2.5f, float depth = 2.4f)
    {
        var rib = paint.Mix(0x201438, 0.28f);
        spot.Box(0, y, 0, width, height, depth, paint);
        var ribs = (int)(width / 0.75f);
        var pitch = width / ribs;
        for (var i = 0; i < ribs; i++)
            spot.Box((i + 0.5f - ribs / 2f) * pitch, y + 0.22f, -depth / 2 - 0.02f, pitch * 0.34f, height - 0.44f, 0.05f, rib, ink: false);
        foreach (var edge in (ReadOnlySpan<float>)[y, y + height - 0.16f])
            spot.Box(0, edge, 0, width + 0.04f, 0.15f, depth + 0.09f, rib, ink: false);
    }

    /// <summary>A container that one can look into from its end.</summary>
    public static void OpenContainer(this Spot spot, Paint paint, float width, float height, float depth)
    {
        var door = paint.Mix(0x201438, 0.28f);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            spot.Box(side * (width / 2 - 0.06f), 0, 0, 0.12f, height, depth, paint);
            spot.Box(side * width * 0.73f, 0.05f, -depth / 2 - 0.06f, width * 0.46f, height - 0.12f, 0.08f, door);
        }

        spot.Box(0, height - 0.12f, 0, width, 0.12f, depth, paint);
        spot.Box(0, 0, depth / 2 - 0.1f, width - 0.2f, height - 0.1f, 0.1f, 0x2A2140, ink: false);
        spot.Box(0, 0, 0, width - 0.2f, 0.03f, depth - 0.1f, 0x4A3F5C, ink: false);
    }

    public static void Crate(this Spot spot, float size, Paint? paint = null)
    {
        var wood = paint ?? SceneryColors.Wood;
        var frame = wood.Mix(SceneryColors.OldWood, 0.42f);
        spot.Box(0, 0, 0, size, size, size, wood);
        foreach (var y in (ReadOnlySpan<float>)[0, size - 0.1f]) spot.Box(0, y, 0, size + 0.05f, 0.11f, size + 0.05f, frame);
        spot.Box(0, size, 0, size - 0.16f, 0.03f, size - 0.16f, wood, ink: false);
        var edge = size / 2 - 0.04f;
        for (var i = 0; i < 4; i++)
            spot.Box((i & 1) == 0 ? -edge : edge, 0.1f, (i & 2) == 0 ? -edge : edge, 0.13f, size - 0.2f, 0.13f, frame, ink: false);
    }
}
