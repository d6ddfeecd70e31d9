namespace Arena.Content.Interface.Kit;

/// <summary>Round buttons for skills.</summary>
internal static class DiscSprites
{
    public static Sprite Disc(Tone tone) => new($"disc {tone.Main.ToHex()}", new(108), (painter, size) =>
    {
        var (middle, radius) = (size / 2, size.X / 2);
        painter.Within(painter.Disc(middle, radius, tone.Second, radius > 67 ? 7.5f : radius > 45 ? 6 : 4.8f), () =>
        {
            painter.Fill(Shapes.Circle(middle.X + radius * 0.13f, middle.Y - radius * 0.15f, radius * 0.99f), tone.Main);
            painter.Fill(Shapes.Ring(middle.X, middle.Y, radius * 0.9f, radius * 0.075f, -78, 66), Color.White.WithAlpha(0.45f));
        });
    })
    { Margin = 22 };

    /// <summary>Lies over a disc while it cools down.</summary>
    public static readonly Sprite Shade = new("disc shade", new(108), (painter, size) =>
        painter.Fill(Shapes.Circle(size.X / 2, size.Y / 2, size.X / 2), Inks.Ink.WithAlpha(0.78f)))
    { Margin = 2 };

    /// <summary>One hand of the clock, from the middle up. It is pointed: a bar beside a number would be a minus.</summary>
    public static readonly Sprite Hand = new("disc hand", new(12, 54), (painter, size) =>
        painter.Fill(new Shape().Move(size.X / 2, 0).Line(size.X, size.Y).Line(0, size.Y).Close(), Inks.Paper));

    /// <summary>Turns behind a skill that waits for its great moment.</summary>
    public static readonly Sprite Sparks = new("disc sparks", new(162), (painter, size) =>
        painter.Body(Outline.Burst(size / 2, size / 2, 16, 0.16f, 3), Color.FromHex(0xFFF3B8), 4.5f,
            2, 3, hasShadow: false))
    { Margin = 22 };

    public static readonly Sprite KeyCap = new("key cap", new(36, 33), (painter, size) =>
        painter.Body(Outline.Slab(Vector2.Zero, size, 0, 2, 0.9f), Inks.Paper, 3.8f, 7, 2, hasShadow: false))
    { Margin = 8 };
}
