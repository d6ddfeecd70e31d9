using Arena.Engine.Interface.Text;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Something painted for one size and one resolution, or still to be painted.</summary>
/// <param name="size">What is painted, in canvas units.</param>
/// <param name="margin">How far it may reach beyond that.</param>
internal abstract class Painting(Vector2 size, float margin, float scale)
{
    public Vector2 Size => size;

    /// <summary>Pixels to a canvas unit.</summary>
    public float Scale => scale;

    /// <summary>The picture, once it has been painted and lies on a sheet.</summary>
    public SheetPlace? Place { get; set; }

    public bool IsReady => Place is { IsLost: false };

    /// <summary>Runs on any thread.</summary>
    public unsafe PaintedPixels Render()
    {
        var corner = (int)MathF.Ceiling(margin * scale) + PaintedPixels.Rim;
        var (width, height) = ((int)MathF.Ceiling(size.X * scale) + 2 * corner, (int)MathF.Ceiling(size.Y * scale) + 2 * corner);
        var pixels = new byte[width * height * 4];
        fixed (byte* first = pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)first);
            var canvas = surface.Canvas;
            canvas.ClipRect(
                SKRect.Create(PaintedPixels.Rim, PaintedPixels.Rim, width - 2 * PaintedPixels.Rim, height - 2 * PaintedPixels.Rim));
            canvas.Translate(corner, corner);
            canvas.Scale(scale);
            Paint(canvas);
            canvas.Flush();
        }

        return new PaintedPixels(width, height, pixels, corner, corner).Trimmed();
    }

    protected abstract void Paint(SKCanvas canvas);
}

internal readonly record struct SpriteKey(Sprite Sprite, Vector2 Size, float Scale, Texture? Photo = null);

internal enum TextLayer
{
    Ink,
    Letters,
}

/// <param name="Color">White when the letters are coloured afterwards.</param>
internal readonly record struct TextKey(TextRequest Request, TextStyle Style, TextLayer Layer, Color Color, float Scale);
