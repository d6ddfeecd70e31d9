using System.Buffers;
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>A picture on the graphics card.</summary>
public sealed unsafe class GpuTexture : IDisposable
{
    public GpuTexture(Texture texture)
    {
        // Loading takes the current slot. In any other than the first, a texture that is about to be read would go.
        Rlgl.ActiveTextureSlot(0);
        Id = texture.HasMipmaps ? LoadWithCopies(texture) : Load(texture, texture.Pixels, levels: 1);

        Filter(texture.HasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Wrap(texture.Repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP);
    }

    internal GpuTexture(uint id)
    {
        Id = id;
        Filter(Rlgl.TEXTURE_FILTER_LINEAR);
        Wrap(Rlgl.TEXTURE_WRAP_CLAMP);
    }

    public uint Id { get; }

    public void Dispose() => Rlgl.UnloadTexture(Id);

    /// <summary>The driver could make the copies too, but without a graphics card that takes a frame or two.</summary>
    private static uint LoadWithCopies(Texture texture)
    {
        var (pixels, copies) = (texture.Pixels, texture.SmallerCopies);
        var all = ArrayPool<byte>.Shared.Rent(pixels.Length + copies.Length);
        pixels.CopyTo(all, 0);
        copies.CopyTo(all, pixels.Length);
        var id = Load(texture, all, Mipmaps.CountOf(texture.Width, texture.Height));
        ArrayPool<byte>.Shared.Return(all);
        return id;
    }

    private static uint Load(Texture texture, byte[] data, int levels)
    {
        fixed (byte* first = data)
            return Rlgl.LoadTexture(first, texture.Width, texture.Height, PixelFormat.UncompressedR8G8B8A8, levels);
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
