namespace Arena.Content.Interface.Windows;

/// <summary>The picture behind the loading bar: slanted panes for the heroes above a sheet of ink.</summary>
internal static class SplashSprites
{
    private const float Lean = 0.2f;
    private const float Gap = 12;

    private static readonly (Color Upper, Color Lower)[] Panes =
    [
        (Inks.Violet, Inks.Dusk), (Inks.Teal, Inks.Mint), (Inks.Coral, Inks.Orange), (Inks.Orange, Inks.Sun),
    ];

    public static readonly Sprite Ground = new("splash", new(1920, 1080), (painter, size) =>
    {
        painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Inks.Ink);
        for (var i = 0; i < Panes.Length; i++) PaintPane(painter, size, i);
        PaintFloor(painter, size);
    });

    public static int PaneCount => Panes.Length;

    /// <summary>A hero in his pane, as large as the whole splash.</summary>
    public static Sprite Hero(int pane, FigureSpec hero) => new($"splash {pane} {hero.Name}", new(1920, 1080), (painter, size) =>
    {
        var height = size.Y * 0.66f;
        var from = new Vector2(MiddleOf(pane, size) - height * 0.49f, size.Y * (0.76f - pane * 0.02f) - height);
        painter.Within(FloorLine(size, isAbove: true),
            () => painter.Within(Inside(pane, size), () => painter.DrawPhoto(from, new(height))));
    })
    { Photo = FigurePhotos.Bust(hero) };

    private static void PaintPane(IPainter painter, Vector2 size, int pane)
    {
        var (upper, lower) = Panes[pane];
        painter.Fill(Outline.Grow(Corners(pane, size), Gap / 2).Rounded(0), Inks.Paper);
        painter.Fill(Outline.Grow(Corners(pane, size), -1).Rounded(0), Inks.Ink);
        var inside = Inside(pane, size);
        painter.Fill(inside, upper);
        painter.Within(inside, () =>
        {
            var middle = MiddleOf(pane, size);
            painter.Halftone(new(middle - size.X / 4, 0), new(middle + size.X / 4, size.Y), lower,
                26, new(middle, size.Y * 0.8f), new(middle, size.Y * 0.1f));
            painter.Rays(new(middle, size.Y * 0.4f), size.Y * 0.34f, size.Y, 30, Color.White.WithAlpha(0.3f), pane * 7 + 1);
        });
    }

    /// <summary>The logo and the bar lie on it.</summary>
    private static void PaintFloor(IPainter painter, Vector2 size)
    {
        var floor = FloorLine(size, isAbove: false);
        painter.Fill(floor.Moved(0, -7), Inks.Ink);
        painter.Fill(floor, Inks.Night);
        painter.Within(floor, () => painter.Halftone(
            new(0, size.Y * 0.68f), size, Inks.Plum, 24, new(0, size.Y * 0.75f), new(size.X * 0.25f, size.Y * 1.2f), 0.9f, 0));
    }

    private static Shape FloorLine(Vector2 size, bool isAbove)
    {
        var (left, right) = (size.Y * 0.75f, size.Y * 0.68f);
        return isAbove
            ? Shapes.Polygon(Vector2.Zero, new(size.X, 0), new(size.X, right - 7), new(0, left - 7))
            : Shapes.Polygon(new(0, left), new(size.X, right), size, new(0, size.Y));
    }

    private static Vector2[] Corners(int pane, Vector2 size)
    {
        var width = (size.X + size.Y * Lean) / Panes.Length;
        return Outline.Slab(new(pane * width - size.Y * Lean / 2, -40), new(width - Gap, size.Y + 80), Lean);
    }

    private static Shape Inside(int pane, Vector2 size) => Outline.Grow(Corners(pane, size), -5).Rounded(0);

    /// <summary>Where a face belongs: in the middle of what can be seen of the pane, some way above half its height.</summary>
    private static float MiddleOf(int pane, Vector2 size)
    {
        var width = (size.X + size.Y * Lean) / Panes.Length;
        var left = pane * width - size.Y * Lean * 0.4f;
        return (MathF.Max(left, 0) + MathF.Min(left + width, size.X)) / 2;
    }
}
