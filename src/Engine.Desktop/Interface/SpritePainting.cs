/*
 * Paints one sprite through a SkiaPainter, at the size its key gives.
 */
using Arena.Engine.Logging;
using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

internal sealed class SpritePainting(SpriteKey key, ILogger logger)
    : Painting(key.Sprite.Name, key.Size, key.Sprite.Margin, key.Scale, logger)
{
    /// <summary>
    /// Areas, not lengths: 90,000 pixels, or 22,500 with a photo, still don't count as slow.
    /// </summary>
    private const float LargePixels = 300 * 300, LargePhotoPixels = 150 * 150;

    /// <summary>Painting it takes a good part of a frame.</summary>
    public bool IsSlow => Pixels > (key.Photo is null ? LargePixels : LargePhotoPixels);

    protected override void Paint(SKCanvas canvas) => key.Sprite.Paint(new SkiaPainter(canvas, key.Photo), key.Size);
}
