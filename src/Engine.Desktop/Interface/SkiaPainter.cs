using System.Numerics;
using Arena.Engine.Drawing;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Paints sprites onto a sheet in memory.</summary>
internal sealed class SkiaPainter(SKCanvas canvas) : IPainter
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public void Fill(Shape shape, Color color)
    {
        using var path = PathOf(shape);
        using var paint = new SKPaint { IsAntialias = true, Color = color.ToSkia() };
        canvas.DrawPath(path, paint);
    }

    public void Stroke(Shape shape, Color color, float width)
    {
        using var path = PathOf(shape);
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = color.ToSkia(), Style = SKPaintStyle.Stroke, StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(path, paint);
    }

    public unsafe void Draw(Texture picture, Vector2 from, Vector2 size, Color? flat = null)
    {
        fixed (byte* pixels = picture.Pixels)
        {
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
            using var image = SKImage.FromPixelCopy(info, (nint)pixels);
            using var filter = flat is { } color ? SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.SrcIn) : null;
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.DrawImage(image, SKRect.Create(from.X, from.Y, size.X, size.Y), Smooth, paint);
        }
    }

    public void Within(Shape shape, Action paint)
    {
        using var path = PathOf(shape);
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, antialias: true);
        paint();
        canvas.Restore();
    }

    public void Placed(Matrix3x2 place, Action paint)
    {
        canvas.Save();
        canvas.Concat(new SKMatrix(place.M11, place.M21, place.M31, place.M12, place.M22, place.M32, 0, 0, 1));
        paint();
        canvas.Restore();
    }

    private static SKPath PathOf(Shape shape)
    {
        using var builder = new SKPathBuilder();
        foreach (var step in shape.Steps)
        {
            var (to, first, second) = (Point(step.To), Point(step.First), Point(step.Second));
            switch (step.Kind)
            {
                case ShapeStepKind.Move: builder.MoveTo(to); break;
                case ShapeStepKind.Line: builder.LineTo(to); break;
                case ShapeStepKind.Quadratic: builder.QuadTo(first, to); break;
                case ShapeStepKind.Cubic: builder.CubicTo(first, second, to); break;
                case ShapeStepKind.Close: builder.Close(); break;
            }
        }

        return builder.Detach();
    }

    private static SKPoint Point(Vector2 point) => new(point.X, point.Y);
}

internal static class SkiaColors
{
    public static SKColor ToSkia(this Color color) => (SKColor)new SKColorF(color.R, color.G, color.B, color.A);
}
