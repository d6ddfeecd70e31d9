namespace Arena.Content.Interface.Kit;

/// <summary>What things lie on.</summary>
public static class PanelSprites
{
    private const float Gutter = 10.5f;

    /// <summary>One colour in ink. Paper for reading, night for numbers.</summary>
    public static Sprite Plate(Color color, int seed = 1, float slant = 0, float line = Print.HeavyLine) =>
        new($"plate {color.ToHex()} {seed} {slant} {line}", new(360, 240), (painter, size) =>
            painter.Body(Outline.Slab(Vector2.Zero, size, slant, seed, size.Y > 100 ? 3.8f : 1.5f), color, line, 7, seed))
        { Margin = 24 };

    /// <summary>The filling of a small plate alone, to be coloured.</summary>
    public static Sprite Face(float slant) => new($"face {slant}", new(111, 48), (painter, size) =>
        painter.Fill(Outline.Slab(Vector2.Zero, size, slant, 3, 1.5f).Rounded(7), Color.White))
    { Margin = 12 };

    /// <summary>A window: colour within a border of paper.</summary>
    public static Sprite Window(Color color, int seed = 1, float slant = 0.02f) =>
        new($"window {color.ToHex()} {seed} {slant}", new(570, 700),
            (painter, size) => Frame(painter, size, color, seed, slant, wobble: 6))
        { Margin = 30 };

    /// <summary>A picture box: halftone from one colour to another, and rays if there are any.</summary>
    public static Sprite Pane(
        Color upper, Color lower, int seed = 1, float slant = 0, float rays = 0,
        Action<IPainter, Vector2>? picture = null, string pictureName = "") =>
        new($"pane {upper.ToHex()} {lower.ToHex()} {seed} {slant} {rays} {pictureName}", new(255, 300), (painter, size) =>
        {
            var isLarge = size.X > 220;
            var inside = Frame(painter, size, upper, seed, slant, isLarge ? 4.5f : 2.2f);
            painter.Within(inside, () =>
            {
                painter.Halftone(new(-30, 0), size + new Vector2(30, 0), lower, isLarge
                    ? 18
                    : 12, new(0, size.Y), new(size.X * 0.3f, size.Y * 0.1f));
                if (rays > 0)
                    painter.Rays(size * new Vector2(0.5f, 0.45f), size.X * 0.28f, size.X + size.Y, 34, Color.White.WithAlpha(rays), seed);
                picture?.Invoke(painter, size);
            });
        })
        { Margin = 24 };

    /// <summary>A word on a strip.</summary>
    public static Sprite Strip(Color color, int seed = 5) => Plate(color, seed, 0.16f, 4.5f);

    /// <summary>A jagged star for discounts and alarms.</summary>
    public static Sprite Star(Color color, int points = 13, float depth = 0.17f) =>
        new($"star {color.ToHex()} {points} {depth}", new(132), (painter, size) =>
            painter.Body(Outline.Burst(size / 2, size / 2, points, depth, 4), color, Print.FineLine, 3, 3))
        { Margin = 24 };

    /// <summary>A round mark with a number in it.</summary>
    public static Sprite Badge(Color color) =>
        new($"badge {color.ToHex()}", new(39), (painter, size) => painter.Disc(size / 2, size.X / 2, color, 4.5f)) { Margin = 14 };

    /// <summary>Darkens what lies behind a popup, more towards the floor.</summary>
    public static readonly Sprite Veil = VeilOf("veil", Color.FromHex(0x1E1038, 0.62f), Inks.Ink.WithAlpha(0.47f));

    /// <summary>The same for an offer.</summary>
    public static readonly Sprite FestiveVeil = VeilOf("festive veil", Inks.Plum.WithAlpha(0.8f), Inks.Dusk.WithAlpha(0.5f));

    private static Sprite VeilOf(string name, Color color, Color dots) => new(name, new(1920, 1080), (painter, size) =>
    {
        painter.Fill(Shapes.Box(0, 0, size.X, size.Y), color);
        painter.Halftone(new(0, size.Y * 0.28f), size, dots, 21, new(0, size.Y + 30), new(0, size.Y / 3), 0.95f, 0);
    });

    private static Shape Frame(IPainter painter, Vector2 size, Color color, int seed, float slant, float wobble)
    {
        var corners = Outline.Slab(Vector2.Zero, size, slant, seed, wobble);
        painter.Body(corners, Inks.Paper, Print.HeavyLine, 6, seed);
        var inner = Outline.Grow(corners, -Gutter, seed + 9, 1.8f);
        painter.Fill(Outline.Grow(inner, 3.3f, seed, 0.9f).Rounded(6), Inks.Ink);
        var inside = inner.Rounded(3);
        painter.Fill(inside, color);
        return inside;
    }
}
