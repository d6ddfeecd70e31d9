namespace Arena.Content.Interface.Kit.Icons;

/// <summary>Shapes that many icons are made of.</summary>
internal static class IconShapes
{
    /// <summary>A straight bar from one point to another.</summary>
    public static Shape Line(float x1, float y1, float x2, float y2, float width)
    {
        var (from, to) = (new Vector2(x1, y1), new Vector2(x2, y2));
        var way = Vector2.Normalize(to - from) * (width / 2);
        var side = new Vector2(-way.Y, way.X);
        return Shapes.Polygon([from + side, from - side, to - side, to + side], 0.5f);
    }

    /// <summary>A drop that points up.</summary>
    public static Shape Flame(float x, float y, float size) => new Shape().Move(x, y - 9 * size)
        .Bend(x + 8 * size, y, x + 5 * size, y + 5 * size).Bend(x, y + 9 * size, x - 5 * size, y + 5 * size)
            .Bend(x - 8 * size, y, x, y - 9 * size).Close();

    /// <summary>A bent arrow along a circle.</summary>
    public static Shape Arrow(float radius, float width, float start, float sweep, float head = 13)
    {
        var (sine, cosine) = MathF.SinCos((start + sweep) * Angles.ToRadians);
        var (x, y) = (cosine * radius, sine * radius);
        return Shapes.Ring(0, 0, radius, width, start, sweep).With(Shapes.Outline(
            1.5f, x + cosine * head, y + sine * head, x - sine * head * 1.25f, y + cosine * head * 1.25f, x - cosine * head,
                y - sine * head));
    }
}
