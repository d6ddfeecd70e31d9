namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A painted picture that waits for its use. Flat colours shrink to a small fraction, and unpack far faster than they paint.
/// </summary>
internal sealed class PackedPixels(PaintedPixels picture)
{
    private readonly (int Width, int Height, int CornerX, int CornerY) _shape =
        (picture.Width, picture.Height, picture.CornerX, picture.CornerY);

    private readonly PackedBytes _bytes = new(picture.Bytes);

    public PaintedPixels Unpack()
    {
        var unpacked = new PaintedPixels(_shape.Width, _shape.Height, _shape.CornerX, _shape.CornerY);
        _bytes.Unpack(unpacked.Bytes);
        return unpacked;
    }
}
