/*
 * Paints one layer of a laid out text, either its ink or its letters. The key's colour is used for
 * the letters alone; ink takes its colours from the style.
 */
using Arena.Engine.Interface.Text;
using Arena.Engine.Logging;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

internal sealed class TextPainting(TextKey key, TextLayout text, TextPainter painter, ILogger logger)
    : Painting(text.Request.Text, text.Size, TextPainter.MarginOf(key.Style, text.Request.Format.Size), key.Scale, logger)
{
    protected override void Paint(SKCanvas canvas)
    {
        if (key.Layer == TextLayer.Ink) painter.PaintInk(canvas, text, key.Style);
        else painter.PaintLetters(canvas, text, key.Style, key.Color);
    }
}
