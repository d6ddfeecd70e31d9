/*
 * Draws the stick's ground and knob and the shaded foot of slanted knobs. Each sprite pairs a
 * nominal size with a painter callback, which works from the size it is handed. Later fills cover
 * earlier ones, so the order of the calls matters.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>What is held with the finger.</summary>
internal static class KnobSprites
{
    /// <summary>The dark lower part of a slanted knob.</summary>
    public static Sprite Shade(Color color) => new($"knob shade {color.ToHex()}", new(36, 51), (painter, size) =>
        painter.Within(Outline.Slab(Vector2.Zero, size, 0.16f, 2, 1.5f).Rounded(7), () =>
            painter.Fill(Shapes.Box(-20, size.Y * 0.7f, size.X + 40, size.Y), color)))
    { Margin = 8 };

    /// <summary>Where the stick moves: a dark glass ring with four marks.</summary>
    public static readonly Sprite StickGround = new("stick ground", new(228), (painter, size) =>
    {
        var (middle, radius) = (size / 2, size.X / 2);
        var ring = Shapes.Circle(middle.X, middle.Y, radius);
        painter.Fill(ring, Inks.Ink.WithAlpha(0.33f));
        // The wider ink line goes first, so that it still shows beside the narrower paper line on
        // the same circle.
        painter.Stroke(ring, Inks.Ink, 10.5f);
        painter.Stroke(ring, Inks.Paper, 4.5f);
        // Built around the origin, because it is turned there before it is moved to the middle.
        // With a radius of 114 the base lies about 87 out and the tip about 100.
        var mark = Shapes.Polygon(new(-12, -radius * 0.76f), new(12, -radius * 0.76f), new(0, -radius * 0.88f));
        for (var i = 0; i < 4; i++) painter.Fill(mark.Turned(i * 90).Moved(middle.X, middle.Y), Inks.Paper);
    })
    { Margin = 8 };

    public static readonly Sprite StickKnob = new("stick knob", new(102), (painter, size) =>
    {
        var middle = size.Y / 2;
        painter.Within(painter.Disc(size / 2, size.X / 2, Inks.Paper, 6), () =>
        {
            painter.Fill(Shapes.Box(0, middle, size.X, middle), Inks.Sand);
            // Softens the edge between paper and sand: the dots are largest just below the middle
            // and shrink over 21 units upwards.
            painter.Halftone(new(0, middle - 18), new(size.X, middle + 3), Inks.Sand, 10.5f,
                new(0, middle + 3), new(0, middle - 18), 0.8f, 0.1f);
        });
    })
    { Margin = 18 };
}
