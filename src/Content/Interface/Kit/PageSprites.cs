/*
 * Paints full-screen grounds at a nominal 1920 by 1080, in two patterns. Steps lays two slanted
 * bands over a flat colour, each through PaintStep, and may add faint rays. Wedges fans sectors
 * out from the middle and puts halftone and rays on top. All painting goes from back to front.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>The grounds of screens that hide the arena.</summary>
public static class PageSprites
{
    public static readonly Sprite Violet = Steps(0x34205E, 0x4A2E80, 0x6A3F96, rays: false);
    public static readonly Sprite Night = Steps(0x2C1C55, 0x3E2874, 0x5E3A94);
    public static readonly Sprite Sunset = Steps(0x7A2F6E, 0xB0406F, 0xE8606A);
    public static readonly Sprite Lagoon = Steps(0x0F5E78, 0x15859A, 0x2FB3B4);

    /// <summary>Wedges that meet in the middle, for a screen with one thing on it.</summary>
    public static readonly Sprite VioletRays = Wedges(0x3A2168, 0x47297C, 0x7E3F94);
    public static readonly Sprite NightRays = Wedges(0x1E123A, 0x2A1A50, 0x4A2E80);

    /// <summary>Three colours in hard steps with halftone between them.</summary>
    private static Sprite Steps(int upper, int middle, int lower, bool rays = true) =>
        new($"page {upper:X} {middle:X} {lower:X}", new(1920, 1080), (painter, size) =>
        {
            painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Color.FromHex(upper));
            // At a height of 1080 this edge runs from y 450 on the left to 315 on the right; the
            // next runs from 960 to 840 and covers the lower part of this band.
            PaintStep(painter, size, Color.FromHex(middle), 0.417f, 0.292f);
            PaintStep(painter, size, Color.FromHex(lower), 0.889f, 0.778f);
            if (rays) painter.Rays(size / 2, size.X * 0.36f, size.X, 56, Color.White.WithAlpha(0.06f), 4);
        });

    private static Sprite Wedges(int ground, int wedge, int dots) => new($"wedges {ground:X}", new(1920, 1080), (painter, size) =>
    {
        const int count = 14;
        painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Color.FromHex(ground));
        // Each of the 14 turns is about 25.7 degrees, half wedge and half bare ground. The radius
        // is the whole diagonal, twice what the corners need, so no wedge ends inside the picture.
        for (var i = 0; i < count; i++)
            painter.Fill(Shapes.Sector(size.X / 2, size.Y / 2, size.Length(), 6 + i * 360f / count, 180f / count), Color.FromHex(wedge));
        painter.Halftone(new(0, size.Y * 0.55f), size, Color.FromHex(dots), 24, new(0, size.Y + 30), new(0, size.Y * 0.6f), 0.95f);
        painter.Rays(size / 2, size.X * 0.3f, size.X, 70, Color.White.WithAlpha(0.06f), 4);
    });

    /// <summary>
    /// Fills everything below a slanted edge and lets dots of the same colour thin out above it.
    /// The shares of the height count from the top, and left must be the larger one, so that the
    /// edge rises to the right.
    /// </summary>
    private static void PaintStep(IPainter painter, Vector2 size, Color color, float left, float right)
    {
        var (high, low) = (size.Y * right, size.Y * left);
        painter.Fill(Shapes.Polygon(new(0, low), new(size.X, high), size, new(0, size.Y)), color);
        // The dots shrink along a line nearly square to the edge: 255 up and, for a drop of 135,
        // about 17.6 to the left. The 0.13 is close to 255 / 1920, so it belongs to this width and
        // reach.
        painter.Halftone(
            new(0, high - 255), new(size.X, low + 3), color, 24, new(0, low + 6), new(-(low - high) * 0.13f, low - 249), small: 0);
    }
}
