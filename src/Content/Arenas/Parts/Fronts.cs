namespace Arena.Content.Arenas.Parts;

/// <summary>What hangs on walls. Positions name the middle of the lower edge; z is the face of the wall.</summary>
internal static class Fronts
{
    /// <param name="lit">The colour of the pane while lamps are lit, if somebody is in.</param>
    public static void Window(
        this Spot spot, float x, float y, float z, float width, float height, Paint pane, Paint? frame = null, Paint? lit = null)
    {
        var wood = frame ?? SceneryColors.Cream;
        var glow = spot.LampsAreLit && lit is not null;
        spot.Box(x, y, z, width + 0.16f, height + 0.16f, 0.1f, wood);
        spot.Box(x, y + 0.08f, z - 0.03f, width, height, 0.08f, glow ? lit!.Value : pane, ink: false, glow);
        spot.Box(x, y + 0.08f, z - 0.06f, 0.06f, height, 0.06f, wood, ink: false);
        spot.Box(x, y - 0.06f, z - 0.08f, width + 0.34f, 0.08f, 0.22f, wood, ink: false);
    }

    public static void Door(this Spot spot, float x, float z, float width, float height, Paint door, Paint? frame = null)
    {
        spot.Box(x, 0, z, width + 0.22f, height + 0.12f, 0.12f, frame ?? SceneryColors.Cream);
        spot.Box(x, 0, z - 0.04f, width, height, 0.1f, door);
        spot.Box(x + width * 0.34f, height * 0.45f, z - 0.1f, 0.08f, 0.16f, 0.06f, SceneryColors.Brass, ink: false);
        spot.Box(x, height * 0.62f, z - 0.08f, width * 0.55f, height * 0.22f, 0.05f, door.Darker(0.25f), ink: false);
    }

    /// <summary>An open door with the dark behind it, out of which enemies step. The leaf lies against the wall.</summary>
    public static void Doorway(this Spot spot, float x, float z, float width, float height, Paint leaf, Paint? frame = null)
    {
        spot.Box(x, 0, z, width + 0.22f, height + 0.12f, 0.12f, frame ?? SceneryColors.Cream);
        spot.Box(x, 0, z - 0.04f, width, height, 0.1f, SceneryColors.Dark.Darker(0.25f), ink: false);
        var hinge = spot.At(x + width / 2 + 0.08f, 0, z - 0.12f, 8);
        hinge.Box(width / 2, 0, 0, width, height, 0.07f, leaf);
        hinge.Box(width / 2, height * 0.62f, -0.05f, width * 0.55f, height * 0.22f, 0.04f, leaf.Darker(0.25f), ink: false);
        hinge.Box(width * 0.86f, height * 0.45f, -0.06f, 0.08f, 0.16f, 0.06f, SceneryColors.Brass, ink: false);
    }

    /// <param name="open">Share of the height that is free.</param>
    public static void Shutter(this Spot spot, float x, float z, float width, float height, Paint paint, float open = 0)
    {
        spot.Box(x, height * open, z, width, height * (1 - open), 0.1f, paint);
        for (var y = height * open + 0.2f; y < height; y += 0.32f)
            spot.Box(x, y, z - 0.05f, width - 0.05f, 0.05f, 0.04f, paint.Darker(0.22f), ink: false);
    }

    /// <summary>Striped cloth that slopes towards the street. Its fringe moves in the wind.</summary>
    public static void Awning(this Spot spot, float x, float y, float width, float depth, Paint odd, Paint even, float drop = 0.5f)
    {
        const float cloth = 0.06f;
        const float fringe = 0.24f;
        var stripes = Math.Max(3, (int)MathF.Round(width / 0.55f) | 1);
        var stripe = width / stripes;
        var wind = spot.Swinging(y - drop, 0.12f);
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var i = 0; i < stripes; i++)
        {
            var left = x - width / 2 + i * stripe;
            var paint = i % 2 == 0 ? odd : even;
            Slope(corners, spot, left, left + stripe, y, y - drop, depth, cloth);
            spot.Block(corners, paint, ink: false, glow: false, hasUnderside: true);
            wind.Box(left + stripe / 2, y - drop - fringe, -depth, stripe, fringe + 0.04f, 0.04f, paint, ink: false);
        }

        Slope(corners, spot, x - width / 2, x + width / 2, y, y - drop, depth, cloth);
        spot.Cast(corners);
        corners[0].Y -= fringe;
        corners[1].Y -= fringe;
        spot.Outline(corners);
    }

    public static void Clock(this Spot spot, float x, float y, float z, float radius, Paint face, Paint rim)
    {
        spot.Disc(x, y, z, radius * 1.16f, 0x241A33, sides: 24);
        spot.Disc(x, y, z - 0.02f, radius * 1.08f, rim, sides: 24);
        spot.Disc(x, y, z - 0.04f, radius * 0.9f, face, glow: true, sides: 24);
        for (var hour = 0; hour < 12; hour++)
        {
            var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
            spot.Box(x + sin * radius * 0.74f, y + cos * radius * 0.74f - 0.03f, z - 0.06f, radius * 0.09f,
                radius * 0.09f, 0.02f, SceneryColors.Dark, ink: false, glow: true);
        }

        spot.Box(x, y, z - 0.07f, radius * 0.08f, radius * 0.62f, 0.02f, SceneryColors.Dark, ink: false, glow: true);
        spot.Box(x + radius * 0.2f, y - radius * 0.04f, z - 0.07f, radius * 0.44f, radius * 0.08f,
            0.02f, SceneryColors.Dark, ink: false, glow: true);
    }

    /// <summary>A sheet from the wall (back, upper) down to its front edge, as the corners of a block.</summary>
    private static void Slope(
        Span<Vector3> corners, Spot spot, float left, float right, float top, float bottom, float depth, float thickness)
    {
        for (var i = 0; i < 8; i++)
        {
            var isBack = (i & 4) != 0;
            var height = (isBack ? top : bottom) + ((i & 2) != 0 ? thickness : 0);
            corners[i] = spot.ToWorld(new((i & 1) == 0 ? left : right, height, isBack ? 0 : -depth));
        }
    }
}
