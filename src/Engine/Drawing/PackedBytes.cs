using System.IO.Compression;

namespace Arena.Engine.Drawing;

/// <summary>Pixels, compressed in the background and unpacked in a frame.</summary>
public sealed class PackedBytes
{
    private readonly byte[] _packed;

    /// <param name="write">Writes the bytes, in as many pieces as it likes.</param>
    public PackedBytes(Action<Stream> write)
    {
        using var packed = new MemoryStream();
        using (var packer = new DeflateStream(packed, new ZLibCompressionOptions { CompressionLevel = 6 }, leaveOpen: true)) write(packer);
        _packed = packed.ToArray();
    }

    /// <summary>Unpacks while it is read, so that nobody needs room for all of it.</summary>
    public Stream Open() => new DeflateStream(new MemoryStream(_packed), CompressionMode.Decompress);
}
