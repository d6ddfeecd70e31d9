using System.Numerics;
using Arena.Engine.Desktop.Gpu;
using Raylib_cs;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>
/// Fighters flattened along the sun onto the floor, white on black. Only the floor reads it. It travels with the view
/// in whole texels, so that edges don't crawl, and its outermost texels stay black.
/// </summary>
public sealed class ShadowMask
{
    public const int Resolution = 1024;

    /// <summary>Metres that the mask covers both ways.</summary>
    public const float Width = 19;

    private const float Texel = Width / Resolution;

    private readonly RenderTarget _target = new(Resolution, Resolution, PixelFormat.UncompressedGrayscale, hasDepth: false);

    public GpuTexture Texture => _target.Texture;

    /// <summary>The point of the floor in the middle of the mask.</summary>
    public Vector2 Centre { get; private set; }

    /// <summary>Looks at the part of the floor that matters to this view.</summary>
    public void Aim(in FrameView view)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, view.Turn);
        var flat = new Vector2(ahead.X, ahead.Z);
        var length = flat.Length();
        var point = new Vector2(view.Eye.X, view.Eye.Z) + (length > 1e-3f ? flat / length * (Width * 0.42f) : Vector2.Zero);
        Centre = new(MathF.Round(point.X / Texel) * Texel, MathF.Round(point.Y / Texel) * Texel);
    }

    public void Begin()
    {
        _target.Begin();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }
}
