using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using Raylib_cs;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws the world of one camera, pass by pass.</summary>
public sealed class Renderer(World world, params IDrawPass[] passes)
{
    public void Draw()
    {
        var drawing = world.Drawing;
        if (drawing.MainCamera is not { } camera) return;
        var view = FrameView.Of(camera, drawing, (float)world.Clock.Time);
        Rlgl.DrawRenderBatchActive();
        Begin(view);
        foreach (var pass in passes) pass.Draw(view, drawing);
        End(view);
    }

    private static void Begin(in FrameView view)
    {
        var fog = view.Atmosphere.Fog;
        Rlgl.ClearColor((byte)(fog.R * 255), (byte)(fog.G * 255), (byte)(fog.B * 255), 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableColorBlend();
    }

    /// <summary>Leaves things as the library's own 2D drawing expects them.</summary>
    private static void End(in FrameView view)
    {
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableShader();
        Rlgl.DisableDepthTest();
        Rlgl.EnableColorBlend();
        Rlgl.Viewport(0, 0, (int)view.Size.X, (int)view.Size.Y);
    }
}
