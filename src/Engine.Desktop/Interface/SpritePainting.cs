using SkiaSharp;

namespace Arena.Engine.Desktop.Interface;

internal sealed class SpritePainting(SpriteKey key) : Painting(key.Size, key.Sprite.Margin, key.Scale)
{
    protected override void Paint(SKCanvas canvas) => key.Sprite.Paint(new SkiaPainter(canvas, key.Photo), key.Size);
}
