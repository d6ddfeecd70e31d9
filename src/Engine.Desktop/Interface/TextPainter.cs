using Arena.Engine.Interface.Text;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Paints laid out texts: outlines and letters go on sheets of their own, so that letters can be coloured afterwards.</summary>
internal sealed class TextPainter(FontBook fonts)
{
    /// <summary>Place of the hard step between the two tones, as a share of the font's size above the base line.</summary>
    private const float ToneStep = 0.31f;

    /// <summary>How far the shadow of an outline lies to the lower left, as shares of its width.</summary>
    private const float ShadowLeft = 0.27f;
    private const float ShadowDown = 0.36f;

    /// <summary>How far a style reaches beyond the letters.</summary>
    public static float MarginOf(TextStyle style, float size) => (style.Ink * 1.6f + style.Rim + 0.12f) * size;

    public void PaintInk(SKCanvas canvas, TextLayout text, TextStyle style)
    {
        if (style.Rim > 0)
        {
            Stroke(canvas, text, style, style.InkColor, style.Ink + style.Rim * 2 + style.Ink * 0.4f, shadow: 2.2f);
            Stroke(canvas, text, style, style.RimColor, style.Ink + style.Rim * 2, shadow: 1);
        }

        Stroke(canvas, text, style, style.InkColor, style.Ink, shadow: 1);
    }

    /// <param name="color">Of the letters without a colour of their own.</param>
    public void PaintLetters(SKCanvas canvas, TextLayout text, TextStyle style, Color color)
    {
        foreach (var piece in text.Pieces)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = (piece.Format.Color ?? color).ToSkia() };
            using var tones = style.LowerTone == Color.White ? null : TonesOf(piece, style, piece.Format.Color ?? color);
            paint.Shader = tones;
            fonts.Draw(canvas, piece, paint);
            if (piece.Format.IsStruck) StrikeOut(canvas, piece, style.StrikeColor ?? piece.Format.Color ?? color);
        }
    }

    /// <summary>An outline, and once more a little to the lower left: there the ink is heaviest.</summary>
    private void Stroke(SKCanvas canvas, TextLayout text, TextStyle style, Color color, float width, float shadow)
    {
        foreach (var piece in text.Pieces)
        {
            var (size, way) = (piece.Format.Size, style.Ink * piece.Format.Size * shadow);
            using var paint = new SKPaint
            {
                IsAntialias = true, Color = color.ToSkia(), Style = SKPaintStyle.Stroke, StrokeWidth = width * size,
                StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
            };
            fonts.Draw(canvas, piece with { Place = piece.Place + new Vector2(-way * ShadowLeft, way * ShadowDown) }, paint);
            fonts.Draw(canvas, piece, paint);
        }
    }

    private static SKShader TonesOf(in TextPiece piece, TextStyle style, Color color)
    {
        var tone = style.LowerTone;
        var (upper, lower) = (color.ToSkia(), new Color(color.R * tone.R, color.G * tone.G, color.B * tone.B, color.A).ToSkia());
        var (size, baseLine) = (piece.Format.Size, piece.Place.Y);
        const float step = 1 - ToneStep;
        return SKShader.CreateLinearGradient(
            new(0, baseLine - size), new(size * 0.02f, baseLine),
            [upper, upper, lower, lower], [0, step - 0.005f, step + 0.005f, 1], SKShaderTileMode.Clamp);
    }

    private static void StrikeOut(SKCanvas canvas, in TextPiece piece, Color color)
    {
        var (size, start) = (piece.Format.Size, piece.Place);
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = color.ToSkia(), StrokeWidth = size * 0.08f, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawLine(start.X - size * 0.1f, start.Y - size * 0.12f, start.X + piece.Width + size * 0.16f, start.Y - size * 0.58f, paint);
    }
}
