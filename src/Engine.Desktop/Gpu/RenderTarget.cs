using Raylib_cs;

namespace Arena.Engine.Desktop.Gpu;

/// <summary>A texture that can be drawn into.</summary>
public sealed unsafe class RenderTarget : IDisposable
{
    private readonly uint _framebuffer;

    public RenderTarget(int width, int height, PixelFormat format = PixelFormat.UncompressedR8G8B8A8, bool hasDepth = true)
    {
        Width = width;
        Height = height;
        Texture = new(Rlgl.LoadTexture(null, width, height, format, 1));
        _framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(_framebuffer, Texture.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (hasDepth)
        {
            var depth = Rlgl.LoadTextureDepth(width, height, true);
            Rlgl.FramebufferAttach(_framebuffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }

        if (!Rlgl.FramebufferComplete(_framebuffer))
            throw new InvalidOperationException($"The driver gives no framebuffer of {width} x {height}.");
        Rlgl.DisableFramebuffer();
    }

    public int Width { get; }
    public int Height { get; }
    public GpuTexture Texture { get; }

    /// <summary>What follows is drawn into this one.</summary>
    public void Begin()
    {
        Rlgl.EnableFramebuffer(_framebuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Back to the window, whose viewport the library does not restore.</summary>
    public static void End(int windowWidth, int windowHeight)
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, windowWidth, windowHeight);
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(_framebuffer);
        Texture.Dispose();
    }
}
