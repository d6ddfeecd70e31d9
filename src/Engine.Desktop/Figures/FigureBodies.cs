/*
 * Draws the filled surfaces of the figures in a picture. Draw has the crowd gather and pose the
 * visible figures once, then goes over that list once per shader, and ShaderFor puts each member
 * into exactly one of these rounds. The members and their posed triangles stay in the shared
 * crowd, where FigureInk reads them, so within a picture this pass has to run before that one.
 */
using Arena.Engine.Figures;
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Costumes in three bands of light, with printed shade from near, and figures in one flat colour.</summary>
internal sealed class FigureBodies(FigureCrowd crowd) : IDrawPass
{
    private readonly ShaderProgram _solid = FigureShaders.Load();
    private readonly ShaderProgram _near = FigureShaders.Load("HALFTONE");
    private readonly ShaderProgram _thinned = FigureShaders.Load("DOTS");
    private readonly ShaderProgram _flat = FigureShaders.Load("DOTS", "FLAT");

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        crowd.Gather(view, drawing);
        DrawAll(_near, view);
        DrawAll(_solid, view);
        DrawAll(_thinned, view);
        DrawAll(_flat, view);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        // Until a figure is loaded there is no costume to bind, so nothing is warmed up. Warming
        // up also overwrites the posed triangles, which are valid again only after the next
        // Gather.
        if (crowd.Sample is not { } figure) return;
        foreach (var shader in (ShaderProgram[])[_near, _solid, _thinned, _flat])
        {
            Begin(shader, view);
            shader.Set("costume", 0, figure.Costume);
            crowd.Posed.WarmUp();
        }
    }

    private ShaderProgram ShaderFor(in FigureCrowd.Member member)
    {
        // The order decides: a flat figure at opacity 0.5 gets _flat, not _thinned, and detail
        // counts only for opaque figures in costume.
        if (member.Renderer.Flat is not null) return _flat;
        if (member.Opacity < 1) return _thinned;
        return member.Detail == FigureDetail.Full ? _near : _solid;
    }

    private void DrawAll(ShaderProgram shader, in FrameView view)
    {
        var hasBegun = false;
        foreach (var member in crowd.Members)
        {
            if (ShaderFor(member) != shader) continue;
            // The shader begins at its first member, so a round without members changes no state.
            if (!hasBegun) Begin(shader, view);
            hasBegun = true;

            var renderer = member.Renderer;
            shader.Set("costume", 0, member.Figure.Costume);
            shader.Set("face", AtlasLayout.FaceShift(renderer.Face));
            shader.Set("tint", renderer.Material.GetVector(FigureRenderer.MainColor));
            shader.Set("flash", renderer.Flash.Rgba);
            shader.Set("flatColor", (renderer.Flat ?? Color.White).Rgba);
            shader.Set("opacity", member.Opacity);
            crowd.Posed.Draw(member.Triangles);
        }
    }

    private static void Begin(ShaderProgram shader, in FrameView view)
    {
        FigureShaders.Begin(shader, view);
        shader.Set("sun", view.Atmosphere.LightIn(view.Turn));
        shader.Set("shade", view.Atmosphere.Shade);
        shader.Set("rim", view.Atmosphere.Rim);
    }
}
