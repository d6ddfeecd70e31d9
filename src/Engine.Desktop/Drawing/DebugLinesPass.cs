using Raylib_cs;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws the lines of developers into the window, thinner where something stands before them.</summary>
public sealed class DebugLinesPass : IDrawPass
{
    private const float Width = 2;
    private const float HiddenOpacity = 0.35f;

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (drawing.DebugLines.All.IsEmpty || view.Target is not null) return;
        var (projection, place) = (Rlgl.GetMatrixProjection(), Rlgl.GetMatrixModelview());
        Rlgl.SetMatrixProjection(Matrix4x4.Transpose(view.ViewProjection));
        Rlgl.SetMatrixModelView(Matrix4x4.Identity);
        Rlgl.SetLineWidth(Width);
        Draw(drawing.DebugLines.All, HiddenOpacity, Depth.Ignored);
        Draw(drawing.DebugLines.All, 1, Depth.ReadOnly);
        Rlgl.SetLineWidth(1);
        Rlgl.SetMatrixProjection(projection);
        Rlgl.SetMatrixModelView(place);
    }

    private static void Draw(ReadOnlySpan<DebugLine> lines, float opacity, Depth depth)
    {
        new DrawState(Culling.None, depth, Blending.Alpha).Apply();
        Rlgl.Begin(DrawMode.Lines);
        foreach (var line in lines)
        {
            Rlgl.Color4f(line.Color.R, line.Color.G, line.Color.B, line.Color.A * opacity);
            Rlgl.Vertex3f(line.From.X, line.From.Y, line.From.Z);
            Rlgl.Vertex3f(line.To.X, line.To.Y, line.To.Z);
        }

        Rlgl.End();
        Rlgl.DrawRenderBatchActive();
    }
}
