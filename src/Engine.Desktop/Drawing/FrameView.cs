using System.Numerics;
using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>What every pass of one picture needs to know. Taken once, so that all passes see the same.</summary>
public readonly record struct FrameView(
    Matrix4x4 ViewProjection, Vector3 Eye, Quaternion Turn, float FieldOfView, Vector2 Size, Atmosphere Atmosphere, float Time)
{
    /// <summary>Where the picture goes instead of the window.</summary>
    public RenderTarget? Target { get; init; }

    /// <summary>Fog as the shaders read it: start, 1 / length, most.</summary>
    public Vector4 Fog => new(Atmosphere.FogStart, 1 / Atmosphere.FogLength, Atmosphere.MaximumFog, 0);

    /// <summary>Halves of the picture's height that 1 m fills at a distance of 1 m.</summary>
    public float Zoom => 1 / MathF.Tan(FieldOfView * Angles.ToRadians / 2);

    public static FrameView Of(Camera camera, DrawingWorld drawing, float time) => new(
        camera.ViewProjection, camera.Eye, camera.Turn, camera.ViewAngle, camera.PictureSize, drawing.Atmosphere, time);

    /// <summary>Makes this picture the one that is drawn into, also after a pass has drawn into another.</summary>
    public void Show()
    {
        if (Target is { } target) target.Begin();
        else RenderTarget.End((int)Size.X, (int)Size.Y);
    }
}
