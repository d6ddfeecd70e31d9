/*
 * Draws small signs as sprites, each from a nominal size and a painter callback. Mouse makes a new
 * sprite for each call, with the pressed side in its name, while the others are shared fields.
 * Margin leaves room around the nominal size for lines and points that reach beyond it.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>Small signs without a frame.</summary>
public static class Marks
{
    /// <summary>Points down at a place.</summary>
    public static readonly Sprite Arrow = new("arrow", new(27), (painter, size) =>
        painter.Body([new(0, 0), new(size.X, 0), new(size.X / 2, size.Y)], Color.White, 4.5f, 3, 3))
    { Margin = 16 };

    /// <summary>Look out!</summary>
    public static readonly Sprite Alarm = new("alarm", new(45), (painter, size) =>
    {
        // The points reach about 0.52 of the size from the middle, slightly past the edge: 23.4
        // instead of 22.5 at 45 units.
        painter.Body(Outline.Burst(size / 2, size * 0.52f, 9, 0.2f, 2, 0.6f), Inks.Sun, 3.9f, 2, 2, hasShadow: false);
        // The bar and the dot below use absolute units that fit a size of 45, so another nominal
        // size needs new numbers.
        painter.Fill(Shapes.Outline(2, 18.5f, 9, 26.5f, 9, 25, 26, 20, 26), Inks.Ink);
        painter.Fill(Shapes.Circle(22.5f, 32.5f, 3.4f), Inks.Ink);
    })
    { Margin = 16 };

    /// <summary>An open ring that turns while something loads.</summary>
    public static readonly Sprite Spinner = new("spinner", new(66), (painter, size) =>
    {
        // Covers 280 degrees and leaves a gap of 80, without which the turning could not be seen.
        var ring = Shapes.Ring(size.X / 2, size.Y / 2, size.X * 0.38f, size.X * 0.2f, 0, 280);
        painter.Stroke(ring, Inks.Ink, 9);
        painter.Fill(ring, Inks.Paper);
    })
    { Margin = 6 };

    /// <summary>A mouse with one of its buttons pressed.</summary>
    public static Sprite Mouse(bool isLeft) => new($"mouse {isLeft}", new(27, 36), (painter, size) =>
    {
        var body = painter.Body(Outline.Slab(Vector2.Zero, size), Inks.Paper, 3.8f, size.X / 2, 2, hasShadow: false);
        painter.Within(body, () =>
        {
            // Clipped to the body, so this square box takes on its rounded corner. At 27 by 36 the
            // right button starts at x 13.5 and is about 16.6 high.
            painter.Fill(Shapes.Box(isLeft ? 0 : size.X / 2, 0, size.X / 2, size.Y * 0.46f), Inks.Coral);
            painter.Fill(Shapes.Box(0, size.Y * 0.46f, size.X, 3), Inks.Ink);
            painter.Fill(Shapes.Box(size.X / 2 - 1.5f, 0, 3, size.Y * 0.46f), Inks.Ink);
        });
    })
    { Margin = 8 };
}
