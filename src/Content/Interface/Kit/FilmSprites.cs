namespace Arena.Content.Interface.Kit;

/// <summary>The box in which a skill's still and film are shown.</summary>
public static class FilmSprites
{
    /// <summary>How far the picture lies inside the frame's rectangle.</summary>
    public const float Inset = 9;

    public static readonly Sprite Ground = new("film ground", new(462, 333), (painter, size) =>
        painter.Within(Shapes.Box(0, 0, size.X, size.Y), () =>
        {
            painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Inks.Violet);
            painter.Halftone(Vector2.Zero, size, Inks.Dusk, 18, new(0, size.Y * 0.9f), new(size.X * 0.2f, size.Y * 0.1f));
            painter.Rays(size / 2, Math.Min(size.X, size.Y) * 0.42f, size.X + size.Y, 38, Color.White.WithAlpha(0.16f), 7);
        }));

    /// <summary>A border of paper between two lines of ink. It is open in the middle and lies over the picture's edges.</summary>
    public static readonly Sprite Frame = new("film frame", new(480, 351), (painter, size) =>
    {
        var corners = Outline.Slab(Vector2.Zero, size, 0, 7, 1.8f);
        var ink = Outline.Grow(corners, Print.HeavyLine, 7, 2).Rounded(9);
        var opening = Outline.Grow(corners, -Inset - 5).Rounded(3);
        painter.Fill(ink.Moved(Print.Shadow.X, Print.Shadow.Y).With(opening.Reversed()), Inks.Ink);
        painter.Fill(ink.With(opening.Reversed()), Inks.Ink);
        painter.Fill(corners.Rounded(6).With(Outline.Grow(corners, -Inset - 1, 3, 0.9f).Rounded(5).Reversed()), Inks.Paper);
    })
    { Margin = 24 };
}
