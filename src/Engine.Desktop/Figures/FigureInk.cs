using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Ink lines: each figure once more, a little larger and inside out. A target's coloured outline is the same, thicker and farther back.</summary>
internal sealed class FigureInk(FigureCrowd crowd) : IDrawPass
{
    private const float Width = 0.0125f;
    private const float OutlineWidth = 0.030f;
    private const float OutlineSetBack = 0.45f;

    private static readonly Color Ink = new(0.055f, 0.035f, 0.09f);

    private readonly ShaderProgram _solid = FigureShaders.Load("HULL");
    private readonly ShaderProgram _thinned = FigureShaders.Load("HULL", "DOTS");

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        Rlgl.SetCullFace(CullFront);
        FigureShaders.Begin(_solid, view);
        _solid.Set("ink", Width);
        _solid.Set("setBack", 0f);
        _solid.Set("flatColor", Ink.Rgba);
        foreach (var member in crowd.Members)
        {
            if (member.Renderer.Flat is not null || OpacityOf(member.Renderer) < 1) continue;
            DrawHull(_solid, member);
        }

        DrawOutlines();
        DrawThinned(view);
        Rlgl.SetCullFace(CullBack);
    }

    private const int CullFront = 0;
    private const int CullBack = 1;

    private void DrawOutlines()
    {
        foreach (var member in crowd.Members)
        {
            if (member.Renderer.Outline is not { } color) continue;
            _solid.Set("ink", OutlineWidth);
            _solid.Set("setBack", OutlineSetBack);
            _solid.Set("flatColor", color.Rgba);
            DrawHull(_solid, member);
        }
    }

    private void DrawThinned(in FrameView view)
    {
        var hasBegun = false;
        foreach (var member in crowd.Members)
        {
            var opacity = OpacityOf(member.Renderer);
            if (member.Renderer.Flat is not null || opacity is <= 0 or >= 1) continue;
            if (!hasBegun) FigureShaders.Begin(_thinned, view);
            hasBegun = true;
            _thinned.Set("ink", Width);
            _thinned.Set("flatColor", Ink.Rgba);
            _thinned.Set("opacity", opacity);
            DrawHull(_thinned, member);
        }
    }

    private static float OpacityOf(FigureRenderer renderer) => renderer.Material.GetFloat(FigureRenderer.Opacity);

    private static void DrawHull(ShaderProgram shader, in FigureCrowd.Member member)
    {
        shader.Set("bones", member.Renderer.Bones);
        member.Figure.Draw(member.Detail, member.Renderer.Weapon);
    }
}
