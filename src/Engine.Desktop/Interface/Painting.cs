using Arena.Engine.Interface.Text;
using Arena.Engine.Logging;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Something painted for one size and one resolution, or still to be painted.</summary>
/// <param name="name">For the log.</param>
/// <param name="size">What is painted, in canvas units.</param>
/// <param name="margin">How far it may reach beyond that.</param>
internal abstract class Painting(string name, Vector2 size, float margin, float scale, ILogger logger)
{
    private readonly Lock _packing = new();
    private volatile PackedPixels? _packed;
    private bool _isHurried;

    public Vector2 Size => size;

    /// <summary>Pixels to a canvas unit.</summary>
    public float Scale => scale;

    /// <summary>The picture, once it has been painted and lies on a sheet.</summary>
    public SheetPlace? Place { get; set; }

    /// <summary>When it was last needed, in real seconds.</summary>
    public double LastUse { get; set; }

    public bool IsReady => Place is { IsLost: false };

    public float Pixels => size.X * size.Y * scale * scale;
    public bool IsPacked => _packed is not null;

    /// <summary>It was wanted at once, and is being painted in the background or waits for its first place on a sheet.</summary>
    public bool IsUnderway => _isHurried && Place is null;

    /// <summary>The packed picture, or one painted now, which the caller disposes. Runs on any thread.</summary>
    public IPixels Fetch() => (IPixels?)_packed ?? Render();

    /// <summary>Paints it and keeps it packed. Runs on any thread.</summary>
    public void Pack()
    {
        lock (_packing)
        {
            if (IsPacked) return;
            using var picture = Render();
            _packed = new(picture);
        }
    }

    /// <summary>Returns at once.</summary>
    public void PackSoon(BackgroundPainters painters)
    {
        if (_isHurried) return;
        _isHurried = true;
        painters.Order(this);
    }

    protected abstract void Paint(SKCanvas canvas);

    /// <summary>After a mistake it stays half painted. Asked for again in every frame, it would hold up all the others.</summary>
    private void TryPaint(SKCanvas canvas)
    {
        try
        {
            Paint(canvas);
        }
        catch (Exception error)
        {
            logger.Error($"Painting '{name}'", error);
        }
    }

    private unsafe PaintedPixels Render()
    {
        const int rim = PaintedPixels.Rim;
        var corner = (int)MathF.Ceiling(margin * scale) + rim;
        var (width, height) = ((int)MathF.Ceiling(size.X * scale) + 2 * corner, (int)MathF.Ceiling(size.Y * scale) + 2 * corner);
        var picture = new PaintedPixels(width, height, new(corner));
        using (var surface = SKSurface.Create(new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)picture.First))
        {
            var canvas = surface.Canvas;
            canvas.ClipRect(SKRect.Create(rim, rim, width - 2 * rim, height - 2 * rim));
            canvas.Translate(corner, corner);
            canvas.Scale(scale);
            TryPaint(canvas);
            canvas.Flush();
        }

        picture.Trim();
        return picture;
    }
}

internal readonly record struct SpriteKey(Sprite Sprite, Vector2 Size, float Scale, PackedTexture? Photo = null);

internal enum TextLayer
{
    Ink,
    Letters,
}

/// <param name="Color">White when the letters are coloured afterwards.</param>
internal readonly record struct TextKey(TextRequest Request, TextStyle Style, TextLayer Layer, Color Color, float Scale);
