namespace Arena.Engine.Drawing;

/// <summary>
/// A texture and its mipmaps, compressed. Flat colours shrink to a small fraction, so it can be kept for the whole run, and is
/// unpacked only on its way to the graphics card.
/// </summary>
public sealed class PackedTexture
{
    private readonly PackedBytes _pixels;
    private readonly PackedBytes _smallerCopies;

    /// <summary>Takes up to a tenth of a second: call it in the background.</summary>
    public PackedTexture(Texture texture)
    {
        (Width, Height, HasMipmaps, Repeats) = (texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
        _pixels = new(texture.Pixels);
        _smallerCopies = new(HasMipmaps ? texture.SmallerCopies : []);
    }

    public int Width { get; }
    public int Height { get; }
    public bool HasMipmaps { get; }
    public bool Repeats { get; }

    /// <summary>In bytes, with the mipmaps.</summary>
    public int UnpackedSize => _pixels.Length + _smallerCopies.Length;

    /// <summary>The pixels, followed by the mipmaps if there is room for them.</summary>
    public void Unpack(Span<byte> into)
    {
        _pixels.Unpack(into);
        if (into.Length >= UnpackedSize) _smallerCopies.Unpack(into[_pixels.Length..]);
    }

    public Texture Unpack()
    {
        var pixels = new byte[Width * Height * 4];
        Unpack(pixels);
        return new(Width, Height, pixels) { HasMipmaps = HasMipmaps, Repeats = Repeats };
    }
}
