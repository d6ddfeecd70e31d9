using System.IO.Compression;

namespace Arena.Engine.Drawing;

/// <summary>
/// A texture and its mipmaps, compressed. Flat colours shrink to a small fraction, so it can be kept for the whole run, and is
/// unpacked only on its way to the graphics card.
/// </summary>
public sealed class PackedTexture
{
    private readonly byte[] _packed;

    /// <summary>Takes up to a tenth of a second: call it in the background.</summary>
    public PackedTexture(Texture texture)
    {
        (Width, Height, HasMipmaps, Repeats) = (texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
        var copies = HasMipmaps ? texture.SmallerCopies : [];
        UnpackedSize = texture.Pixels.Length + copies.Length;
        using var packed = new MemoryStream();
        using (var packer = new DeflateStream(packed, new ZLibCompressionOptions { CompressionLevel = 2 }))
        {
            packer.Write(texture.Pixels);
            packer.Write(copies);
        }

        _packed = packed.ToArray();
    }

    public int Width { get; }
    public int Height { get; }
    public bool HasMipmaps { get; }
    public bool Repeats { get; }

    /// <summary>In bytes, with the mipmaps.</summary>
    public int UnpackedSize { get; }

    /// <summary>The pixels, followed by the mipmaps as far as there is room.</summary>
    public void Unpack(Span<byte> into)
    {
        using var unpacker = new DeflateStream(new MemoryStream(_packed), CompressionMode.Decompress);
        unpacker.ReadExactly(into);
    }

    public Texture Unpack()
    {
        var pixels = new byte[Width * Height * 4];
        Unpack(pixels);
        return new(Width, Height, pixels) { HasMipmaps = HasMipmaps, Repeats = Repeats };
    }
}
