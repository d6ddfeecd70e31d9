/*
 * Draws the lines round figures by drawing their posed triangles again with front faces left out.
 * It gathers nothing itself: the crowd must still hold what FigureBodies.Draw put there for the
 * same picture. Opaque figures come first, their ink in merged runs and their outlines one by one,
 * then the thinned ones with a shader that knows their opacity. Flat figures get no ink, but an
 * opaque one can still have an outline.
 */
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Figures;

/// <summary>
/// Ink lines: each figure once more, a little larger and inside out. A target's coloured outline is the same, thicker and
/// farther back, so that it shows round the whole figure only.
/// </summary>
internal sealed class FigureInk(FigureCrowd crowd) : IDrawPass
{
    private const float InkWidth = 0.0125f;
    private const float OutlineWidth = 0.030f;
    private const float OutlineSetBack = 0.45f;

    private static readonly DrawState InsideOut = new(Culling.Front);
    private static readonly Color Ink = new(0.055f, 0.035f, 0.09f);

    private readonly ShaderProgram _solid = FigureShaders.Load("HULL");
    private readonly ShaderProgram _thinned = FigureShaders.Load("HULL", "DOTS");

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        FigureShaders.Begin(_solid, view, InsideOut);
        // These values serve every run of DrawLines. DrawOutlines changes them on the same shader,
        // so it has to come afterwards.
        SetLine(_solid, Ink, InkWidth, setBack: 0);
        DrawLines();
        DrawOutlines();
        DrawThinned(view);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        foreach (var shader in (ShaderProgram[])[_solid, _thinned])
        {
            FigureShaders.Begin(shader, view, InsideOut);
            crowd.Posed.WarmUp();
        }
    }

    /// <summary>Neighbours go together, which is most of them.</summary>
    private void DrawLines()
    {
        var run = default(FigureTriangles);
        foreach (var member in crowd.Members)
        {
            if (member.Renderer.Flat is not null || member.Opacity < 1) continue;
            // Members were posed in list order, so their ranges adjoin: indices 0 to 300 and 300
            // to 500 become one draw of 500. A skipped member leaves a gap, which ends the run.
            // The empty run at the start ends at 0, so a first member that starts there simply
            // joins it.
            if (run.End == member.Triangles.FirstIndex) run = run with { Count = run.Count + member.Triangles.Count };
            else
            {
                crowd.Posed.Draw(run);
                run = member.Triangles;
            }
        }

        // The loop draws a run only when a gap follows, so the last one is still waiting here.
        crowd.Posed.Draw(run);
    }

    private void DrawOutlines()
    {
        foreach (var member in crowd.Members)
        {
            if (member.Renderer.Outline is not { } color || member.Opacity < 1) continue;
            SetLine(_solid, color, OutlineWidth, OutlineSetBack);
            crowd.Posed.Draw(member.Triangles);
        }
    }

    private void DrawThinned(in FrameView view)
    {
        var hasBegun = false;
        foreach (var member in crowd.Members)
        {
            if (member.Renderer.Flat is not null || member.Opacity >= 1) continue;
            if (!hasBegun) FigureShaders.Begin(_thinned, view, InsideOut);
            hasBegun = true;
            _thinned.Set("opacity", member.Opacity);
            // Set again for each figure, because the outline of the one before may have left its
            // own colour and width.
            SetLine(_thinned, Ink, InkWidth, setBack: 0);
            crowd.Posed.Draw(member.Triangles);
            if (member.Renderer.Outline is not { } color) continue;
            SetLine(_thinned, color, OutlineWidth, OutlineSetBack);
            crowd.Posed.Draw(member.Triangles);
        }
    }

    private static void SetLine(ShaderProgram shader, Color color, float width, float setBack)
    {
        shader.Set("flatColor", color.Rgba);
        shader.Set("ink", width);
        shader.Set("setBack", setBack);
    }
}
