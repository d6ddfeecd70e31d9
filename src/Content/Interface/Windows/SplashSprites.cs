namespace Arena.Content.Interface.Windows;

/// <summary>The picture behind the loading bar: slanted panes for the heroes above a dark ground.</summary>
internal static class SplashSprites
{
    private const float Lean = 0.2f;
    private const float Gap = 12;

    /// <summary>The panes' lower edge at the window's left and right, as a share of its height from the top.</summary>
    private const float FloorLeft = 0.75f, FloorRight = 0.68f;

    /// <summary>How far a pane's rectangle reaches beyond its quarter of the window, as a share of the window's width.</summary>
    private const float Overhang = 0.13f;

    private static readonly (Color Upper, Color Lower)[] Grounds =
    [
        (Inks.Violet, Inks.Dusk), (Inks.Teal, Inks.Mint), (Inks.Coral, Inks.Orange), (Inks.Orange, Inks.Sun),
    ];

    /// <summary>The view crops it to cover the window. The panes are not part of it, so that they fit a window of any shape.</summary>
    public static readonly Sprite Ground = new("splash", new(1920, 1080), (painter, size) =>
    {
        painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Inks.Night);
        painter.Halftone(new(0, size.Y * 0.6f), size, Inks.Plum, 24, new(0, size.Y * 0.75f), new(size.X * 0.25f, size.Y * 1.2f), 0.9f, 0);
    });

    public static int PaneCount => Grounds.Length;

    /// <summary>The part of the window that a pane's sprite covers.</summary>
    public static Place PlaceOf(int pane) => new(
        new(Math.Max(0, (float)pane / PaneCount - Overhang), 1 - FloorLeft - 0.02f),
        new(Math.Min(1, (pane + 1f) / PaneCount + Overhang), 1), Align.Center, default, default);

    /// <summary>A hero in his pane. His silhouette stands in until the photo is there, which takes seconds at the first start.</summary>
    public static Sprite Pane(int pane, FigureSpec hero) => new($"splash {pane} {hero.Name}", new(980, 830), (painter, size) =>
    {
        var place = PlaceOf(pane);
        var window = size / (place.AnchorMax - place.AnchorMin);
        var left = place.AnchorMin.X * window.X;
        var corners = Corners(pane, window).Select(corner => corner - new Vector2(left, 0)).ToArray();
        var middle = MiddleOf(pane, window) - left;
        painter.Fill(Outline.Grow(corners, Gap / 2 + 5).Rounded(0), Inks.Ink);
        painter.Fill(Outline.Grow(corners, Gap / 2).Rounded(0), Inks.Paper);
        painter.Fill(Outline.Grow(corners, -1).Rounded(0), Inks.Ink);
        var inside = Outline.Grow(corners, -5).Rounded(0);
        painter.Fill(inside, Grounds[pane].Upper);
        painter.Within(inside, () =>
        {
            painter.Halftone(Vector2.Zero, size, Grounds[pane].Lower, 26, new(middle, window.Y * 0.8f), new(middle, window.Y * 0.1f));
            painter.Rays(new(middle, window.Y * 0.4f), window.Y * 0.34f, window.Y, 30, Color.White.WithAlpha(0.3f), pane * 7 + 1);
            var height = Math.Min(window.Y * 0.66f, WidthOfPane(window) * 1.35f);
            var from = new Vector2(middle - height * 0.49f, FloorAt(middle + left, window) + window.Y * 0.02f - height);
            if (painter.HasPhoto) painter.DrawPhoto(from, new(height));
            else painter.Paint(HeroSilhouettes.Of(hero), from, new(height));
        });
    })
    { Photo = FigurePhotos.Bust(hero) };

    private static float WidthOfPane(Vector2 window) => (window.X + window.Y * Lean * 0.5f) / PaneCount;

    private static float FloorAt(float x, Vector2 window) => float.Lerp(FloorLeft, FloorRight, x / window.X) * window.Y;

    /// <summary>The outer panes reach beyond the window's edges.</summary>
    private static Vector2[] Corners(int pane, Vector2 window)
    {
        var (width, shift) = (WidthOfPane(window), window.Y * Lean * FloorLeft);
        var start = pane * width - window.Y * Lean * 0.25f - shift / 2;
        var left = pane == 0 ? -shift - 40 : start + Gap / 2;
        var right = pane == PaneCount - 1 ? window.X + 40 : start + width - Gap / 2;
        return [new(left + shift, -40), new(right + shift, -40), new(right, FloorAt(right, window)), new(left, FloorAt(left, window))];
    }

    /// <summary>Where a face belongs: in the middle of what can be seen of the pane at half its height.</summary>
    private static float MiddleOf(int pane, Vector2 window)
    {
        var left = pane * WidthOfPane(window) - window.Y * Lean * 0.25f;
        return (MathF.Max(left, 0) + MathF.Min(left + WidthOfPane(window), window.X)) / 2;
    }
}
