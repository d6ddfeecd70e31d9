/*
 * Paints a bar's hollow frame and its fill from the same slanted slab, so that they fit when Bars
 * lays the fill over the frame.
 */
namespace Arena.Content.Interface.Kit;

internal static class BarSprites
{
    public const float Slant = 0.35f;

    public static Sprite Frame(float line = Print.FineLine, bool hasShadow = true) =>
        new($"bar frame {line} {hasShadow}", new(300, 30), (painter, size) => painter.Body(
            Outline.Slab(Vector2.Zero, size, Slant), Inks.Hollow, line, 4, seed: 1, hasShadow))
        { Margin = 26 };

    /// <summary>What fills a bar, its lower part darker.</summary>
    public static Sprite Value(Color upper, Color lower) =>
        new($"bar value {upper.ToHex()} {lower.ToHex()}", new(300, 30), (painter, size) =>
    {
        var inside = Outline.Slab(Vector2.Zero, size, Slant).Rounded(4);
        painter.Fill(inside, upper);
        // The box starts at 62 % of the height and overhangs both slanted ends; the clip trims it
        // to the slab.
        if (upper != lower) painter.Within(inside, () => painter.Fill(Shapes.Box(-30, size.Y * 0.62f, size.X + 60, size.Y), lower));
    })
        { Margin = 16 };
}
