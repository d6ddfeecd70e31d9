/*
 * Paints the layers that Buttons stacks into one button: ink at the bottom, then main, second and
 * light. All start from Corners, whose wobble depends on the seed, so the layers of one button
 * need the same seed and size or their edges no longer meet. Face clips Second and Light, while
 * InkOf grows the same corners into the border.
 */
namespace Arena.Content.Interface.Kit;

/// <summary>The layers of a button. Main and second are white, so that any button can take any colour at any time.</summary>
internal static class ButtonSprites
{
    private const float Slant = 0.16f;
    private const float Wobble = 2.4f;

    /// <summary>Above this height a button has heavier ink and a halftone edge.</summary>
    private const float LargeHeight = 85;

    public static Sprite Ink(int seed) => Layer("ink", seed, 20, (painter, size) => painter.Fill(InkOf(size, seed), Inks.Ink));

    /// <summary>The same with a ring of paper around it.</summary>
    public static Sprite RingedInk(int seed) => Layer("ringed ink", seed, 40, (painter, size) =>
    {
        var corners = Corners(size, seed);
        // Painted from the outside in, each fill covering the middle of the last: ink to 21 and
        // paper to 16.5 leave an outer line about 4.5 wide.
        painter.Fill(Outline.Grow(corners, 21, seed + 3, 1.5f).Rounded(22), Inks.Ink);
        painter.Fill(Outline.Grow(corners, 16.5f, seed + 3, 1).Rounded(18), Inks.Paper);
        var ink = InkOf(size, seed);
        painter.Fill(ink, Inks.Ink);
        painter.Fill(ink.Moved(Print.Shadow.X * 0.6f, Print.Shadow.Y * 0.6f), Inks.Ink);
    });

    public static Sprite Main(int seed) => Layer("main", seed, 14, (painter, size) => painter.Fill(Face(size, seed), Color.White));

    /// <summary>The lower third, in shade.</summary>
    public static Sprite Second(int seed) => Layer("second", seed, 14, (painter, size) => painter.Within(Face(size, seed), () =>
    {
        // At a height of 99 the cut lies at 65.3 and leans by 4.95, so the shade's edge rises from
        // about 70 at the left to 60 at the right.
        var (left, right, cut) = (-30f, size.X + 30, size.Y * 0.66f);
        var lean = size.Y * 0.05f;
        painter.Fill(Shapes.Polygon(new(left, cut + lean), new(right, cut - lean), new(right, size.Y + 14), new(left, size.Y + 14)),
            Color.White);
        if (size.Y < LargeHeight) return;
        // The dots reach 6 below the cut because the leaning edge drops below it on the left;
        // otherwise a gap would show there.
        painter.Halftone(new(left, cut - 18), new(right, cut + 6), Color.White, 10.5f, new(0, cut + 4.5f), new(0, cut - 18), 0.8f, 0.1f);
    }));

    /// <summary>Light along the upper and the right edge.</summary>
    public static Sprite Light(int seed) => Layer("light", seed, 14, (painter, size) => painter.Within(Face(size, seed), () => painter.Fill(
        Shapes.Polygon(
            new(0, -6), new(size.X + 30, -6), new(size.X + 30, size.Y / 2), new(size.X + size.Y * 0.02f - 4.5f, size.Y / 2),
            new(size.X + size.Y * 0.08f - 7.5f, size.Y * 0.075f), new(0, size.Y * 0.055f)),
        Color.White.WithAlpha(0.44f))));

    private static Sprite Layer(string name, int seed, float margin, Action<IPainter, Vector2> paint) =>
        new($"button {name} {seed}", new(300, 99), paint) { Margin = margin };

    private static Vector2[] Corners(Vector2 size, int seed) => Outline.Slab(Vector2.Zero, size, Slant, seed, Wobble);

    private static Shape InkOf(Vector2 size, int seed)
    {
        var line = LineOf(size);
        return Outline.Grow(Corners(size, seed), line, seed, line * 0.32f).Rounded(RadiusOf(size) + line / 2);
    }

    private static Shape Face(Vector2 size, int seed) => Corners(size, seed).Rounded(RadiusOf(size));
    /// <summary>
    /// Exactly 85 counts as large, as in Second and in Buttons, which keeps its own copy of the
    /// limit for letter sizes.
    /// </summary>
    private static float LineOf(Vector2 size) => size.Y >= LargeHeight ? Print.HeavyLine : Print.FineLine;
    private static float RadiusOf(Vector2 size) => size.Y >= LargeHeight ? 12 : 9;
}
