namespace Arena.Content.Interface.Kit;

/// <summary>The corners of hand-cut shapes.</summary>
internal static class Outline
{
    /// <param name="slant">Sideways shift of the upper edge for each unit of height.</param>
    /// <param name="wobble">How far each corner may lie off its place.</param>
    public static Vector2[] Slab(Vector2 from, Vector2 size, float slant = 0, int seed = 0, float wobble = 0)
    {
        var shift = slant * size.Y / 2;
        Vector2[] corners =
        [
            new(from.X + shift, from.Y), new(from.X + size.X + shift, from.Y),
            new(from.X + size.X - shift, from.Y + size.Y), new(from.X - shift, from.Y + size.Y),
        ];
        if (wobble > 0)
            for (var i = 0; i < corners.Length; i++)
                corners[i] += new Vector2(PrintNoise.Swing(seed * 31 + i * 7 + 1), PrintNoise.Swing(seed * 31 + i * 7 + 2)) * wobble;
        return corners;
    }

    /// <summary>
    /// Moves all edges outwards. The corners have a wobble of their own, so that a line between a shape and the grown one
    /// swells and thins like one drawn with a brush.
    /// </summary>
    public static Vector2[] Grow(Vector2[] corners, float by, int seed = 0, float wobble = 0)
    {
        const float bluntest = 0.35f;
        var side = IsClockwise(corners) ? 1 : -1;
        var grown = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var before = Vector2.Normalize(corners[i] - corners[(i + corners.Length - 1) % corners.Length]);
            var after = Vector2.Normalize(corners[(i + 1) % corners.Length] - corners[i]);
            var outwards = new Vector2(before.Y + after.Y, -before.X - after.X) * side;
            var length = outwards.LengthSquared();
            var reach = length < bluntest ? 1.2f / MathF.Sqrt(bluntest * length + 1e-4f) : 2 / length;
            var slip = new Vector2(PrintNoise.Swing(seed * 17 + i * 5 + 3), PrintNoise.Swing(seed * 17 + i * 5 + 4)) * wobble;
            grown[i] = corners[i] + outwards * (by * reach) + slip;
        }

        return grown;
    }

    /// <summary>A star of many small or few large points.</summary>
    public static Vector2[] Burst(Vector2 center, Vector2 radius, int points, float depth, int seed, float wildness = 1)
    {
        var corners = new Vector2[points * 2];
        for (var i = 0; i < corners.Length; i++)
        {
            var angle = (i + PrintNoise.Swing(seed + i) * 0.22f * wildness) * MathF.PI / points - MathF.PI / 2;
            var reach = i % 2 == 0 ? 1 + PrintNoise.Swing(seed + i + 50) * 0.1f * wildness : 1 - depth;
            corners[i] = center + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius * reach;
        }

        return corners;
    }

    public static Shape Rounded(this Vector2[] corners, float radius) => Shapes.Polygon(corners, radius);

    private static bool IsClockwise(Vector2[] corners)
    {
        var area = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Length]);
            area += from.X * to.Y - to.X * from.Y;
        }

        return area > 0;
    }
}
