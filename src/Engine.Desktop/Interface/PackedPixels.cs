using System.IO.Compression;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// A painted picture that waits for its use. Flat colours shrink to a small fraction, and unpack far faster than they paint.
/// </summary>
internal sealed class PackedPixels
{
    private readonly (int Width, int Height, int CornerX, int CornerY) _shape;
    private readonly byte[] _bytes;

    public PackedPixels(PaintedPixels picture)
    {
        _shape = (picture.Width, picture.Height, picture.CornerX, picture.CornerY);
        using var packed = new MemoryStream();
        using (var packer = new DeflateStream(packed, new ZLibCompressionOptions { CompressionLevel = 2 })) packer.Write(picture.Bytes);
        _bytes = packed.ToArray();
    }

    public PaintedPixels Unpack()
    {
        var picture = new PaintedPixels(_shape.Width, _shape.Height, _shape.CornerX, _shape.CornerY);
        using var unpacker = new DeflateStream(new MemoryStream(_bytes), CompressionMode.Decompress);
        unpacker.ReadExactly(picture.Bytes);
        return picture;
    }
}
