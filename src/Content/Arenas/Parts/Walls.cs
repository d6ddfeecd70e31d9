namespace Arena.Content.Arenas.Parts;

/// <summary>What closes a place off: each fills a width and stands with its face on the border's line.</summary>
internal static class Walls
{
    /// <summary>A low brick wall with a cap and pillars.</summary>
    public static void Parapet(this Spot spot, float width, Paint brick, Paint cap, float height = 0.85f)
    {
        spot.Box(0, 0, 0.2f, width, height, 0.4f, brick);
        spot.Box(0, height, 0.2f, width + 0.04f, 0.13f, 0.56f, cap);
        var pillars = Math.Max(1, (int)(width / 3.4f));
        for (var i = 0; i <= pillars; i++)
            spot.Box(((float)i / pillars - 0.5f) * (width - 0.5f), 0, 0.16f, 0.5f, height + 0.01f, 0.5f, brick.Darker(0.14f));
    }

    /// <summary>The front of a building, with a plinth and a ledge.</summary>
    public static void Wall(
        this Spot spot, float width, float height, Paint wall, Paint plinth, Paint trim, float plinthHeight = 1, float depth = 0.4f)
    {
        spot.Box(0, 0, depth / 2, width, height, depth, wall);
        spot.Box(0, 0, depth / 2 - 0.04f, width, plinthHeight, depth, plinth);
        spot.Box(0, plinthHeight, depth / 2 - 0.07f, width, 0.1f, depth, trim);
        spot.Box(0, height, depth / 2, width + 0.1f, 0.16f, depth + 0.2f, trim);
    }

    /// <summary>Rails and a low solid band: closed, but calm.</summary>
    public static void Fence(this Spot spot, float width, Paint rail, Paint band, float height = 1.1f)
    {
        var fields = Math.Max(1, (int)MathF.Round(width / 2.4f));
        for (var i = 0; i <= fields; i++)
            spot.Box(((float)i / fields - 0.5f) * (width - 0.1f), 0, 0.1f, 0.1f, height + 0.08f, 0.1f, rail);
        spot.Box(0, height - 0.05f, 0.1f, width, 0.09f, 0.08f, rail);
        spot.Box(0, 0.14f, 0.1f, width, height * 0.52f, 0.05f, band);
        spot.Box(0, 0, 0.1f, width, 0.14f, 0.12f, rail.Darker(0.3f));
    }

    /// <summary>A plain low wall with a ledge on top.</summary>
    public static void Kerb(this Spot spot, float width, float height, Paint wall, Paint ledge, float depth = 0.5f)
    {
        spot.Box(0, 0, 0.3f, width, height, depth, wall);
        spot.Box(0, height, 0.26f, width + 0.05f, 0.12f, depth + 0.2f, ledge);
    }

    /// <summary>A ceiling, seen from below only. It is cut into fields, so that fog falls on it evenly.</summary>
    public static void Ceiling(this Spot spot, float width, float height, Paint paint)
    {
        const int fields = 4;
        var size = width / fields;
        for (var i = 0; i < fields; i++)
            for (var j = 0; j < fields; j++)
            {
                var (x, z) = (i * size - width / 2, j * size - width / 2);
                Vector3 Corner(float right, float back) => spot.ToWorld(new(x + right * size, height, z + back * size));
                spot.Face(Corner(0, 1), Corner(1, 1), Corner(1, 0), Corner(0, 0), paint.Value, glow: false);
            }
    }

    public static void Stairs(this Spot spot, float width, int steps, Paint stone, Paint edge, float rise = 0.18f, float tread = 0.3f)
    {
        for (var i = 0; i < steps; i++)
        {
            spot.Box(0, i == 0 ? 0 : i * rise - 0.02f, i * tread + tread / 2, width, rise, tread, stone, ink: false);
            spot.Box(0, (i + 1) * rise - 0.05f, i * tread + 0.02f, width, 0.05f, 0.05f, edge, ink: false);
        }

        foreach (var side in (ReadOnlySpan<float>)[-width / 2, width / 2])
        {
            var (foot, top) = (new Vector3(side, 0.9f, 0), new Vector3(side, 0.9f + steps * rise, steps * tread));
            spot.Beam(foot, top, 0.08f, SceneryColors.Dark);
            foreach (var post in (ReadOnlySpan<Vector3>)[foot, (foot + top) / 2, top])
                spot.Box(post.X, 0, post.Z, 0.08f, post.Y, 0.08f, SceneryColors.Dark);
        }
    }
}
