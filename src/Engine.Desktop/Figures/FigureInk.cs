using Arena.Engine.Figures;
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
        SetLine(_solid, Ink, InkWidth, setBack: 0);
        foreach (var member in crowd.Members)
            if (member.Renderer.Flat is null && member.Opacity >= 1) DrawHull(_solid, member);

        DrawOutlines();
        DrawThinned(view);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        foreach (var shader in (ShaderProgram[])[_solid, _thinned])
        {
            FigureShaders.Begin(shader, view, InsideOut);
            crowd.Sample?.Draw(FigureDetail.Low, null);
        }
    }

    private void DrawOutlines()
    {
        foreach (var member in crowd.Members)
        {
            if (member.Renderer.Outline is not { } color || member.Opacity < 1) continue;
            SetLine(_solid, color, OutlineWidth, OutlineSetBack);
            DrawHull(_solid, member);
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
            SetLine(_thinned, Ink, InkWidth, setBack: 0);
            DrawHull(_thinned, member);
            if (member.Renderer.Outline is not { } color) continue;
            SetLine(_thinned, color, OutlineWidth, OutlineSetBack);
            DrawHull(_thinned, member);
        }
    }

    private static void SetLine(ShaderProgram shader, Color color, float width, float setBack)
    {
        shader.Set("flatColor", color.Rgba);
        shader.Set("ink", width);
        shader.Set("setBack", setBack);
    }

    private static void DrawHull(ShaderProgram shader, in FigureCrowd.Member member)
    {
        shader.Set("bones", member.Renderer.Bones);
        member.Figure.Draw(member.Detail, member.Renderer.Weapon);
    }
}
