namespace Arena.Content.Interface.Kit.Icons;

/// <summary>
/// A small picture drawn on a grid of 64 around its middle, y down. Its parts lie on one common ink outline, like a sticker.
/// It is white where the image that shows it may colour it.
/// </summary>
public sealed class Icon
{
    private const float Grid = 64;
    private const float InkWidth = 4.8f;

    /// <summary>Smaller icons would drown in their outline.</summary>
    private const float SmallSize = 51;

    private static readonly Color Shaded = Color.FromHex(0xD2C9E4);

    private readonly List<(Shape Shape, Color Color, bool HasLine)> _parts = [];

    public Icon Main(Shape shape) => Add(shape, Color.White, hasLine: true);
    public Icon Shade(Shape shape) => Add(shape, Shaded, hasLine: true);
    public Icon Accent(Shape shape) => Add(shape, Inks.Sun, hasLine: true);
    public Icon Ink(Shape shape) => Add(shape, Inks.Ink, hasLine: false);

    /// <summary>A part that runs into its neighbours without a line.</summary>
    public Icon Flat(Shape shape, int color) => Add(shape, Color.FromHex(color), hasLine: false);

    public Sprite ToSprite(string name) => new($"icon {name}", new(Grid), Paint) { Margin = InkWidth * 1.6f };

    private Icon Add(Shape shape, Color color, bool hasLine)
    {
        _parts.Add((shape, color, hasLine));
        return this;
    }

    private void Paint(IPainter painter, Vector2 size)
    {
        var scale = Math.Min(size.X, size.Y) / Grid;
        var ink = InkWidth * (size.X < SmallSize ? 0.8f : 1) / scale;
        painter.Placed(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(size / 2), () =>
        {
            painter.Placed(Matrix3x2.CreateTranslation(-1.8f / scale, 2.4f / scale), () => PaintContour(painter, ink));
            PaintContour(painter, ink);
            foreach (var (shape, color, hasLine) in _parts)
            {
                if (hasLine && _parts.Count > 1 && size.X > SmallSize * 0.75f) painter.Stroke(shape, Inks.Ink, ink * 0.75f);
                painter.Fill(shape, color);
            }
        });
    }

    private void PaintContour(IPainter painter, float ink)
    {
        foreach (var (shape, color, _) in _parts)
            if (color != Inks.Ink)
                painter.Stroke(shape, Inks.Ink, ink * 2);
    }
}
