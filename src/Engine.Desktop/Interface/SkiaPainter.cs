/*
 * Turns a sprite's drawing calls into Skia calls on the canvas it was given. Shapes become Skia
 * paths first, and what a call creates it also disposes. Within and Placed change the canvas only
 * while their callback runs, so they can be nested and leave the canvas as they found it. The
 * photo is optional: without one, DrawPhoto draws nothing.
 */
using System.Runtime.CompilerServices;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Paints sprites onto a sheet in memory.</summary>
internal sealed class SkiaPainter(SKCanvas canvas, Texture? photo) : IPainter
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    public bool HasPhoto => photo is not null;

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

    /// <summary>Pixel by pixel: as shapes, the dots of a whole screen would take ten times as long.</summary>
    public void Print(Vector2 from, Vector2 size, Halftone dots, Color color)
    {
        var place = canvas.TotalMatrix;
        var area = SKRectI.Ceiling(place.MapRect(SKRect.Create(from.X, from.Y, size.X, size.Y)));
        if (!area.IntersectsWith(canvas.DeviceClipBounds)) return;
        area.Intersect(canvas.DeviceClipBounds);
        // Canvas units to one device pixel: at a scale of 2 this is 0.5. Only the horizontal scale
        // is read, so the scale must be the same both ways.
        var pixel = 1 / place.ScaleX;
        using var mask = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Alpha8), area.Width);
        // The corner is measured from the canvas origin, so the dots keep their places whichever
        // part of the area is visible.
        FillMask(mask.GetPixelSpan(), dots, new(area.Left - place.TransX, area.Top - place.TransY), area.Width, area.Height, pixel);
        // An immutable bitmap can be shared with the image instead of being copied.
        mask.SetImmutable();
        using var image = SKImage.FromBitmap(mask);
        using var paint = new SKPaint { Color = color.ToSkia() };
        canvas.Save();
        // The mask is already in device pixels, and the matrix would scale it once more.
        canvas.ResetMatrix();
        canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    // Usually runs once for a screen, so there is no time to find out that it is worth compiling well.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void FillMask(Span<byte> mask, Halftone dots, Vector2 corner, int width, int height, float pixel)
    {
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                // Samples the centre of the pixel: with a corner of 0 and a pixel of 0.5 units, x
                // = 3 gives 1.75.
                var place = (corner + new Vector2(x + 0.5f, y + 0.5f)) * pixel;
                mask[y * width + x] = (byte)(dots.CoverageAt(place, pixel) * byte.MaxValue + 0.5f);
            }
    }

    public unsafe void Draw(Texture picture, Vector2 from, Vector2 size, Color? flat = null)
    {
        fixed (byte* pixels = picture.Pixels)
        {
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
            // Copies the pixels, so the image doesn't depend on the pinned array.
            using var image = SKImage.FromPixelCopy(info, (nint)pixels);
            // SrcIn keeps the picture's alpha and replaces its colours, which leaves a silhouette
            // in the flat colour.
            using var filter = flat is { } color ? SKColorFilter.CreateBlendMode(color.ToSkia(), SKBlendMode.SrcIn) : null;
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.DrawImage(image, SKRect.Create(from.X, from.Y, size.X, size.Y), Smooth, paint);
        }
    }

    public void DrawPhoto(Vector2 from, Vector2 size, Color? flat = null)
    {
        if (photo is not null) Draw(photo, from, size, flat);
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
        // Matrix3x2 works on row vectors and SKMatrix on column vectors, so the entries go in
        // transposed, with the shift M31 and M32 at the end of each row.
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

        // The path now belongs to the caller, who must dispose it.
        return builder.Detach();
    }

    private static SKPoint Point(Vector2 point) => new(point.X, point.Y);
}
