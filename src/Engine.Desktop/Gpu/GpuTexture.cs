using System.Runtime.InteropServices;
using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>A picture on the graphics card.</summary>
public sealed unsafe class GpuTexture : IDisposable
{
    public GpuTexture(Texture texture)
    {
        byte[] data = texture.HasMipmaps ? [.. texture.Pixels, .. texture.SmallerCopies] : texture.Pixels;
        fixed (byte* first = data) Load(first, texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
    }

    public GpuTexture(PackedTexture texture)
    {
        // Outside the managed heap, which would hold on to so large a block.
        var data = NativeMemory.Alloc((nuint)texture.UnpackedSize);
        try
        {
            texture.Unpack(new(data, texture.UnpackedSize));
            Load(data, texture.Width, texture.Height, texture.HasMipmaps, texture.Repeats);
        }
        finally
        {
            NativeMemory.Free(data);
        }
    }

    internal GpuTexture(uint id)
    {
        Id = id;
        Filter(Rlgl.TEXTURE_FILTER_LINEAR);
        Wrap(Rlgl.TEXTURE_WRAP_CLAMP);
    }

    public uint Id { get; private set; }

    public void Dispose() => Rlgl.UnloadTexture(Id);

    /// <summary>The driver could make the mipmaps too, but without a graphics card that takes a frame or two.</summary>
    private void Load(void* data, int width, int height, bool hasMipmaps, bool repeats)
    {
        // Loading takes the current slot. In any other than the first, a texture that is about to be read would go.
        Rlgl.ActiveTextureSlot(0);
        Id = Rlgl.LoadTexture(data, width, height, PixelFormat.UncompressedR8G8B8A8, hasMipmaps ? Mipmaps.CountOf(width, height) : 1);
        Filter(hasMipmaps ? Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST : Rlgl.TEXTURE_FILTER_LINEAR);
        Wrap(repeats ? Rlgl.TEXTURE_WRAP_REPEAT : Rlgl.TEXTURE_WRAP_CLAMP);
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
