using Arena.Engine.Drawing;
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>A picture on the graphics card.</summary>
public sealed unsafe class GpuTexture : IDisposable
{
    public GpuTexture(Texture texture)
    {
        const PixelFormat format = PixelFormat.UncompressedR8G8B8A8;

        // Loading takes the current slot. In any other than the first, a texture that is about to be read would go.
        Rlgl.ActiveTextureSlot(0);
        fixed (byte* pixels = texture.Pixels) Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, format, 1);
        if (texture.HasMipmaps)
        {
            int levels;
            Rlgl.GenTextureMipmaps(Id, texture.Width, texture.Height, format, &levels);
        }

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
