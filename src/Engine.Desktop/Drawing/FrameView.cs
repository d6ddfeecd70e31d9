using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>What every pass of one picture needs to know. Taken once, so that all passes see the same.</summary>
public readonly record struct FrameView(
    Matrix4x4 ViewProjection, Vector3 Eye, Quaternion Turn, float FieldOfView, Vector2 Size, Atmosphere Atmosphere, float Time)
{
    /// <summary>Where the picture goes instead of the window.</summary>
    public RenderTarget? Target { get; init; }

    /// <summary>Halves of the picture's height that 1 m fills at a distance of 1 m.</summary>
    public float Zoom => 1 / MathF.Tan(FieldOfView * Angles.ToRadians / 2);

    public static FrameView Of(Camera camera, DrawingWorld drawing, float time) => new(
        camera.ViewProjection, camera.Transform.Position, camera.Transform.Rotation, camera.FieldOfView, camera.PictureSize,
        camera.Studio ?? drawing.Atmosphere, time);

    /// <summary>Switches a shader on and tells it what all that draw the world ask for.</summary>
    public void Begin(ShaderProgram shader, DrawState state = default)
    {
        shader.Use(state);
        shader.Set("viewProjection", ViewProjection);
        shader.Set("eye", Eye);
        shader.Set("fog", new Vector4(Atmosphere.FogStart, 1 / Atmosphere.FogLength, Atmosphere.MaximumFog, 0));
        shader.Set("fogColor", Atmosphere.Fog.Rgb);
    }

    /// <summary>Makes this picture the one that is drawn into, also after a pass has drawn into another.</summary>
    public void Show()
    {
        if (Target is { } target) target.Begin();
        else RenderTarget.End((int)Size.X, (int)Size.Y);
    }
}
