using System.Numerics;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Text;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Something painted for one size and one resolution, or still to be painted.</summary>
internal abstract class Painting
{
    private const int Rim = 1;

    /// <param name="size">What is painted, in canvas units.</param>
    /// <param name="margin">How far it reaches beyond that.</param>
    protected Painting(Vector2 size, float margin, float scale)
    {
        Size = size;
        Scale = scale;
        Corner = (int)MathF.Ceiling(margin * scale) + Rim;
        Width = (int)MathF.Ceiling(size.X * scale) + 2 * Corner;
        Height = (int)MathF.Ceiling(size.Y * scale) + 2 * Corner;
    }

    public Vector2 Size { get; }

    /// <summary>Pixels to a canvas unit.</summary>
    public float Scale { get; }

    /// <summary>The upper left corner of what is painted, counted in pixels from that of the picture on both axes.</summary>
    public int Corner { get; }

    public int Width { get; }
    public int Height { get; }
    public SheetPlace? Place { get; set; }
    public bool IsReady => Place is { IsLost: false };

    /// <summary>Runs on any thread.</summary>
    public unsafe PaintedPixels Render()
    {
        var pixels = new byte[Width * Height * 4];
        fixed (byte* first = pixels)
        {
            using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)first);
            var canvas = surface.Canvas;
            canvas.ClipRect(SKRect.Create(Rim, Rim, Width - 2 * Rim, Height - 2 * Rim));
            canvas.Translate(Corner, Corner);
            canvas.Scale(Scale);
            Paint(canvas);
            canvas.Flush();
        }

        return new(Width, Height, pixels);
    }

    protected abstract void Paint(SKCanvas canvas);
}

internal readonly record struct SpriteKey(Sprite Sprite, Vector2 Size, float Scale);

internal sealed class SpritePainting(SpriteKey key) : Painting(key.Size, key.Sprite.Margin, key.Scale)
{
    protected override void Paint(SKCanvas canvas) => key.Sprite.Paint(new SkiaPainter(canvas), key.Size);
}

internal enum TextLayer
{
    Ink,
    Letters,
}

/// <param name="Color">White when the letters are coloured afterwards.</param>
internal readonly record struct TextKey(TextRequest Request, TextStyle Style, TextLayer Layer, Color Color, float Scale);

internal sealed class TextPainting(TextKey key, TextLayout text, TextPainter painter)
    : Painting(text.Size, TextPainter.MarginOf(key.Style, text.Request.Format.Size), key.Scale)
{
    protected override void Paint(SKCanvas canvas)
    {
        if (key.Layer == TextLayer.Ink) painter.PaintInk(canvas, text, key.Style);
        else painter.PaintLetters(canvas, text, key.Style, key.Color);
    }
}
