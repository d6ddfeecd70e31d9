namespace Arena.Content.Arenas.Parts;

/// <summary>Signs speak in shapes, so that they need no translation.</summary>
internal static class Signs
{
    public static void BarSign(this Spot spot, float x, float y, float z, float width, float height, Paint board, Paint odd, Paint even)
    {
        spot.Box(x, y, z, width, height, 0.12f, board);
        for (var i = 0; i < 4; i++)
            spot.Box(
                x + (i - 1.5f) * width * 0.21f, y + height * (0.16f + i % 2 * 0.10f), z - 0.08f,
                width * 0.14f, height * 0.58f, 0.04f, i % 2 == 0 ? odd : even, ink: false);
    }

    public static void DiscSign(this Spot spot, float x, float y, float z, float width, float height, Paint board, Paint ring, Paint middle)
    {
        var size = MathF.Min(width, height);
        spot.Box(x, y, z, width, height, 0.12f, board);
        spot.Disc(x, y + height / 2, z - 0.08f, size * 0.36f, ring);
        spot.Disc(x, y + height / 2, z - 0.1f, size * 0.19f, middle);
    }

    public static void ArrowSign(this Spot spot, float x, float y, float z, float width, float height, Paint board, Paint arrow)
    {
        spot.Box(x, y, z, width, height, 0.12f, board);
        spot.Box(x - width * 0.08f, y + height * 0.4f, z - 0.08f, width * 0.5f, height * 0.2f, 0.04f, arrow, ink: false);
        Span<Vector3> head = stackalloc Vector3[8];
        for (var i = 0; i < 8; i++)
        {
            var isTip = (i & 1) != 0;
            var half = isTip ? 0 : ((i & 2) - 1) * 0.32f;
            head[i] = spot.ToWorld(new(x + width * (isTip ? 0.38f : 0.12f), y + height * (0.5f + half), z - 0.1f + (i & 4) * 0.01f));
        }

        spot.Block(head, arrow, ink: false, glow: false, hasUnderside: false);
    }

    public static void LineSign(this Spot spot, float x, float y, float z, float width, float height, Paint board, Paint outer, Paint inner,
        bool glow = false)
    {
        spot.Box(x, y, z, width, height, 0.12f, board);
        for (var i = 0; i < 3; i++)
            spot.Box(x, y + height * (0.18f + i * 0.24f), z - 0.08f, width * (0.8f - i * 0.2f), height * 0.12f, 0.04f, i == 1
                ? inner
                : outer, ink: false, glow);
    }

    /// <summary>A board on two posts.</summary>
    public static void Billboard(
        this Spot spot, float width, float height, float legs, Paint board, Paint post, params ReadOnlySpan<Paint> bars)
    {
        foreach (var side in (ReadOnlySpan<float>)[-0.37f, 0.37f])
            spot.Box(side * width, 0, 0.15f, 0.18f, legs + height * 0.6f, 0.18f, post);
        spot.Box(0, legs, 0, width, height, 0.16f, board);
        for (var i = 0; i < bars.Length; i++)
            spot.Box(
                (i - (bars.Length - 1) / 2f) * width * 0.2f, legs + height * (0.17f + i % 2 * 0.14f), -0.11f,
                width * 0.14f, height * 0.57f, 0.05f, bars[i], ink: false, glow: spot.LampsAreLit);
    }
}
