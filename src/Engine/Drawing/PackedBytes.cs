using System.IO.Compression;

namespace Arena.Engine.Drawing;

/// <summary>Pixels, compressed in the background and unpacked in a frame.</summary>
public sealed class PackedBytes
{
    private readonly byte[] _packed;

    /// <param name="write">Writes the bytes, in as many pieces as it likes.</param>
    /// <param name="expectedSize">Room for the packed bytes from the start. Without it, growing leaves twice as much garbage.</param>
    public PackedBytes(Action<Stream> write, int expectedSize = 0)
    {
        using var packed = new MemoryStream(expectedSize);
        using (var packer = new DeflateStream(packed, new ZLibCompressionOptions { CompressionLevel = 6 }, leaveOpen: true)) write(packer);
        _packed = packed.ToArray();
    }

    /// <summary>Unpacks while it is read, so that nobody needs room for all of it.</summary>
    public Stream Open() => new DeflateStream(new MemoryStream(_packed), CompressionMode.Decompress);
}
