using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>A picture on the graphics card.</summary>
public sealed class GpuTexture : IDisposable
{
    private const int PixelSize = 4;

    /// <summary>Pictures pass through it a few rows at a time: fresh memory for a whole one can cost more than unpacking it.</summary>
    private static readonly byte[] Band = new byte[64 * 1024];

    public GpuTexture(Texture texture)
    {
        using var pixels = new MemoryStream(texture.HasMipmaps ? [.. texture.Pixels, .. texture.SmallerCopies] : texture.Pixels);
        Load(pixels, texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
    }

    public GpuTexture(PackedTexture texture)
    {
        using var pixels = texture.Open();
        Load(pixels, texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
    }

    internal GpuTexture(uint id)
    {
        Id = id;
        Filter(Rlgl.TEXTURE_FILTER_LINEAR);
        Wrap(Rlgl.TEXTURE_WRAP_CLAMP);
    }

    public uint Id { get; private set; }

    public void Dispose() => Rlgl.UnloadTexture(Id);

    /// <summary>Fills a rectangle with the next pixels of the stream.</summary>
    internal void Write(Stream pixels, int x, int y, int width, int height, int level = 0)
    {
        Rlgl.EnableTexture(Id);
        var mostRows = Math.Max(1, Band.Length / (width * PixelSize));
        for (var top = 0; top < height; top += mostRows)
        {
            var rows = Math.Min(mostRows, height - top);
            var band = Band.AsSpan(0, rows * width * PixelSize);
            pixels.ReadExactly(band);
            OpenGl.Write(level, x, y + top, width, rows, band);
        }
    }

    /// <summary>The driver could make the mipmaps too, but without a graphics card that takes a frame or two.</summary>
    private void Load(Stream pixels, int width, int height, bool hasMipmaps, bool repeats)
    {
        // Loading takes the current slot. In any other than the first, a texture that is about to be read would go.
        Rlgl.ActiveTextureSlot(0);
        Id = OpenGl.CreateTexture();

        // The filter tells the driver to leave room for mipmaps. Otherwise it makes the texture twice.
        Filter(hasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Wrap(repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.EnableTexture(Id);
        for (var level = 0; level < (hasMipmaps ? Mipmaps.CountOf(width, height) : 1); level++)
        {
            var (columns, rows) = (Math.Max(1, width >> level), Math.Max(1, height >> level));
            OpenGl.CreateLevel(level, columns, rows);
            Write(pixels, 0, 0, columns, rows, level);
        }

        Rlgl.DisableTexture();
    }

    private void Filter(int smaller)
    {
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MIN_FILTER, smaller);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
    }

    private void Wrap(int wrap)
    {
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_S, wrap);
        Rlgl.TextureParameters(Id, Rlgl.TEXTURE_WRAP_T, wrap);
    }
}
