namespace Arena.Content.Interface.Photos;

/// <summary>The interface's pictures of heroes and bosses.</summary>
public static class FigureSprites
{
    private const float Slant = 0.06f;

    /// <summary>The strip of levels shows these in their own size.</summary>
    private static readonly Vector2 LevelSize = new(66);

    private static readonly Color Silhouette = Color.FromHex(0x2A1A48);

    /// <summary>The face in a picture box.</summary>
    public static Sprite Portrait(FigureSpec figure, Color upper, Color lower) => PanelSprites.Pane(
        upper, lower, 2, Slant, picture: (painter, size) => painter.DrawPhoto(size * new Vector2(0.01f, 0.06f), size * 0.98f),
        pictureName: figure.Name) with
    { Photo = FigurePhotos.Bust(figure) };

    /// <summary>The face on a coin.</summary>
    public static Sprite Token(FigureSpec figure, Color ground) => new($"token {figure.Name}", new(96), (painter, size) =>
    {
        var radius = Math.Min(size.X, size.Y) / 2;
        painter.Disc(size / 2, radius, Inks.Sun, 4.5f);
        painter.Within(painter.Disc(size / 2, radius * 0.8f, ground, 3, hasShadow: false), () => DrawFace(painter, size));
    })
    { Margin = 14, Photo = FigurePhotos.Bust(figure) };

    /// <summary>A level that is about this figure, in the strip of levels.</summary>
    public static Sprite Level(FigureSpec figure, Color ground, bool isCompleted = false) =>
        Level(figure.Name, ground, isCompleted, DrawFace) with { Photo = FigurePhotos.Bust(figure) };

    /// <summary>The same for a hero who is to be a surprise.</summary>
    public static Sprite HiddenLevel(bool isCompleted) => Level("hidden", Inks.Dusk, isCompleted, (painter, size) =>
    {
        painter.Fill(Shapes.Circle(size.X / 2, size.Y * 0.42f, size.X * 0.3f), Silhouette);
        painter.Fill(Shapes.Oval(size.X / 2, size.Y * 1.08f, size.X * 0.5f, size.Y * 0.36f), Silhouette);
        painter.Paint(SignIcons.Question, size * new Vector2(0.25f, 0.17f), size * 0.5f);
    });

    /// <summary>From head to foot, 4 wide and 5 high.</summary>
    public static Sprite Whole(FigureSpec figure)
    {
        var photo = FigurePhotos.Standing(figure);
        return new($"whole {figure.Name}", photo.Size, (painter, size) => painter.DrawWhole(photo, size)) { Photo = photo };
    }

    /// <summary>A bright rim for <see cref="Whole"/>, to lie behind it in the same rectangle.</summary>
    public static Sprite Glow(FigureSpec figure)
    {
        const int copies = 12;
        const float width = 12;
        var photo = FigurePhotos.Standing(figure);
        return new($"glow {figure.Name}", photo.Size, (painter, size) =>
        {
            for (var i = 0; i < copies; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / copies);
                painter.DrawWhole(photo, size, Inks.Paper, new Vector2(cosine, sine) * width);
            }
        })
        { Margin = width, Photo = photo };
    }

    private static Sprite Level(string name, Color ground, bool isCompleted, Action<IPainter, Vector2> paintFace) =>
        new($"level {name} {isCompleted}", LevelSize, (painter, size) =>
        {
            var inside = painter.Body(Outline.Slab(Vector2.Zero, size, 0.1f, 3, 1.2f), isCompleted ? Inks.Green : ground, 4.5f, 7, 3);
            painter.Within(inside, () => paintFace(painter, size));
            if (isCompleted) painter.Paint(SignIcons.Check, size * 0.55f, size * 0.5f);
        })
        { Margin = 16 };

    private static void DrawFace(IPainter painter, Vector2 size)
    {
        var shown = new Vector2(Math.Min(size.X, size.Y) * 1.3f);
        painter.DrawPhoto((size - shown) / 2 - new Vector2(0, shown.Y * 0.06f), shown);
    }
}
