namespace Arena.Engine.Drawing;

/// <summary>
/// A texture and its mipmaps, compressed. Flat colours shrink to a small fraction, so it can be kept for the whole run, and is
/// unpacked only on its way to the graphics card.
/// </summary>
public sealed class PackedTexture
{
    private const int BandRows = 64;

    private readonly PackedBytes _bytes;

    /// <summary>Takes up to a tenth of a second: call it in the background.</summary>
    public PackedTexture(Texture texture)
    {
        (Width, Height, HasMipmaps, Repeats) = (texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
        var copies = HasMipmaps ? texture.SmallerCopies : [];
        _bytes = new(texture.Pixels.Length + copies.Length, packer =>
        {
            packer.Write(texture.Pixels);
            packer.Write(copies);
        });
    }

    /// <summary>With mipmaps, from a picture that is painted band by band, so that it never has to lie in memory whole.</summary>
    /// <param name="size">Pixels both ways.</param>
    /// <param name="paint">Is given the number of a band's first row, and its pixels to fill.</param>
    public PackedTexture(int size, Action<int, Memory<byte>> paint)
    {
        ArgumentOutOfRangeException.ThrowIfNotEqual(size % (2 * BandRows), 0);
        (Width, Height, HasMipmaps) = (size, size, true);
        _bytes = new(size * size * 6, packer =>
        {
            var (half, band) = (size / 2, new byte[size * BandRows * 4]);

            // The first copy comes after the whole picture, and waits packed as well.
            var firstCopy = new PackedBytes(size * size, copy =>
            {
                var halved = new byte[band.Length / 4];
                for (var top = 0; top < size; top += BandRows)
                {
                    paint(top, band);
                    packer.Write(band);
                    Mipmaps.Halve(band, size, BandRows, halved);
                    copy.Write(halved);
                }
            });
            using var rows = firstCopy.Open();
            var quarter = new Texture(half / 2, half / 2, new byte[half * half]);
            for (var top = 0; top < half; top += BandRows)
            {
                var read = band.AsSpan(0, half * BandRows * 4);
                rows.ReadExactly(read);
                packer.Write(read);
                Mipmaps.Halve(read, half, BandRows, quarter.Pixels.AsSpan(top / 2 * quarter.Width * 4));
            }

            packer.Write(quarter.Pixels);
            packer.Write(quarter.SmallerCopies);
        });
    }

    public int Width { get; }
    public int Height { get; }
    public bool HasMipmaps { get; }
    public bool Repeats { get; }

    /// <summary>The pixels, followed by the mipmaps.</summary>
    public Stream Open() => _bytes.Open();

    /// <summary>Without the mipmaps.</summary>
    public void Unpack(Span<byte> into)
    {
        using var pixels = Open();
        pixels.ReadExactly(into[..(Width * Height * 4)]);
    }

    public Texture Unpack()
    {
        var pixels = new byte[Width * Height * 4];
        Unpack(pixels);
        return new(Width, Height, pixels) { HasMipmaps = HasMipmaps, Repeats = Repeats };
    }
}
