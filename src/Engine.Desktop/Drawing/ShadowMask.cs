using Raylib_cs;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>
/// Fighters and loose things flattened along the sun onto the floor, white on black. Only the floor reads it. It travels
/// with the view in whole texels, so that edges don't crawl, and its outermost texels stay black.
/// </summary>
public sealed class ShadowMask
{
    public const int Resolution = 1024;

    /// <summary>Metres that the mask covers both ways.</summary>
    public const float Width = 19;

    /// <summary>All that casts a shadow is drawn so, in white and with <see cref="Projection"/>.</summary>
    public static DrawState Flat { get; } = new(Culling.None, Depth.Ignored);

    private const float Texel = Width / Resolution;

    private readonly RenderTarget _target = new(Resolution, Resolution, PixelFormat.UncompressedGrayscale, hasDepth: false);

    public GpuTexture Texture => _target.Texture;

    /// <summary>The point of the floor in the middle of the mask.</summary>
    public Vector2 Centre { get; private set; }

    /// <summary>Takes a point of the world to its shadow in the mask. The height of the floor is 0.</summary>
    public Matrix4x4 Projection { get; private set; }

    /// <summary>Looks at the part of the floor that matters to this view.</summary>
    public void Aim(in FrameView view)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, view.Turn);
        var flat = new Vector2(ahead.X, ahead.Z);
        var length = flat.Length();
        var point = new Vector2(view.Eye.X, view.Eye.Z) + (length > 1e-3f ? flat / length * (Width * 0.42f) : Vector2.Zero);
        Centre = new(MathF.Round(point.X / Texel) * Texel, MathF.Round(point.Y / Texel) * Texel);
        Projection = Flatten(view.Atmosphere.Sun, Centre);
    }

    /// <summary>Whether the shadow of something about this point may fall into the mask.</summary>
    public bool Covers(Vector3 point)
    {
        const float Reach = 1.3f;
        var place = Vector3.Transform(point, Projection);
        return MathF.Abs(place.X) < Reach && MathF.Abs(place.Y) < Reach;
    }

    /// <summary>What follows is drawn into the mask.</summary>
    public void Begin()
    {
        _target.Begin();
        Rlgl.ClearColor(0, 0, 0, 0);
        OpenGl.Clear();
        Rlgl.Viewport(1, 1, Resolution - 2, Resolution - 2);
    }

    private static Matrix4x4 Flatten(Vector3 sun, Vector2 centre)
    {
        const float Scale = 2 / Width;
        return new(
            Scale, 0, 0, 0,
            -sun.X / sun.Y * Scale, -sun.Z / sun.Y * Scale, 0, 0,
            0, Scale, 0, 0,
            -centre.X * Scale, -centre.Y * Scale, 0, 1);
    }
}
