namespace Arena.Content.Interface.Kit;

/// <summary>The printer's means: heavy ink, halftone in place of gradients, rays. Light comes from the upper right.</summary>
internal static class Print
{
    /// <summary>Ink around panels and large buttons.</summary>
    public const float HeavyLine = 6.75f;

    /// <summary>Ink around small buttons and bars.</summary>
    public const float FineLine = 5.25f;

    /// <summary>Where a shadow falls, y down.</summary>
    public static readonly Vector2 Shadow = new(-4.5f, 6);

    /// <summary>A shape in ink, filled. Returns the outline of the filling.</summary>
    public static Shape Body(
        this IPainter painter, Vector2[] corners, Color color, float line, float radius, int seed, bool hasShadow = true)
    {
        var ink = Outline.Grow(corners, line, seed, line * 0.32f).Rounded(radius + line / 2);
        if (hasShadow) painter.Fill(ink.Moved(Shadow.X, Shadow.Y), Inks.Ink);
        painter.Fill(ink, Inks.Ink);
        var inside = corners.Rounded(radius);
        painter.Fill(inside, color);
        return inside;
    }

    /// <summary>The same, round: two circles a little off each other.</summary>
    public static Shape Disc(this IPainter painter, Vector2 center, float radius, Color color, float line, bool hasShadow = true)
    {
        if (hasShadow) painter.Fill(Shapes.Circle(center.X + Shadow.X * 1.1f, center.Y + Shadow.Y * 1.1f, radius + line), Inks.Ink);
        painter.Fill(Shapes.Circle(center.X - line * 0.12f, center.Y + line * 0.15f, radius + line), Inks.Ink);
        var inside = Shapes.Circle(center.X, center.Y, radius);
        painter.Fill(inside, color);
        return inside;
    }

    /// <summary>Dots in place of a gradient: large at one place, small at another, over an upright area.</summary>
    public static void Halftone(
        this IPainter painter, Vector2 min, Vector2 max, Color color, float step, Vector2 from,
        Vector2 to, float large = 0.98f, float small = 0.05f) =>
        painter.Print(min, max - min, new(step, from, to, large, small), color);

    /// <summary>Thin triangles that run together and leave the middle free.</summary>
    public static void Rays(
        this IPainter painter, Vector2 center, float inner, float outer, int count, Color color, int seed, float fatness = 0.5f)
    {
        var rays = new Shape();
        for (var i = 0; i < count; i++)
        {
            var angle = (i + PrintNoise.Swing(seed + i * 3) * 0.35f) * MathF.Tau / count;
            var width = MathF.Tau / count * fatness * (0.35f + PrintNoise.Share(seed + i * 3 + 1)) / 2;
            var start = center + Towards(angle) * (inner * (1 + PrintNoise.Share(seed + i * 3 + 2) * 0.55f));
            rays.With(Shapes.Polygon(start, center + Towards(angle - width) * outer, center + Towards(angle + width) * outer));
        }

        painter.Fill(rays, color);
    }

    /// <summary>Another sprite within this one.</summary>
    public static void Paint(this IPainter painter, Sprite sprite, Vector2 from, Vector2 size) =>
        painter.Placed(Matrix3x2.CreateTranslation(from), () => sprite.Paint(painter, size));

    private static Vector2 Towards(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
