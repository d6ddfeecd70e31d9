using System.Numerics;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Costumes in three bands of light, and figures in one flat colour.</summary>
internal sealed class FigureBodies(FigureCrowd crowd) : IDrawPass
{
    private readonly ShaderProgram _solid = FigureShaders.Load();
    private readonly ShaderProgram _thinned = FigureShaders.Load("DOTS");
    private readonly ShaderProgram _flat = FigureShaders.Load("DOTS", "FLAT");

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        crowd.Gather(view, drawing);
        Draw(_solid, view, static renderer => renderer.Flat is null && OpacityOf(renderer) >= 1);
        Draw(_thinned, view, static renderer => renderer.Flat is null && OpacityOf(renderer) is > 0 and < 1);
        Draw(_flat, view, static renderer => renderer.Flat is { A: > 0 });
    }

    private static float OpacityOf(FigureRenderer renderer) => renderer.Material.GetFloat(FigureRenderer.Opacity);

    private void Draw(ShaderProgram shader, in FrameView view, Predicate<FigureRenderer> isWanted)
    {
        var hasBegun = false;
        foreach (var member in crowd.Members)
        {
            var renderer = member.Renderer;
            if (!isWanted(renderer)) continue;
            if (!hasBegun) Begin(shader, view);
            hasBegun = true;

            var flat = renderer.Flat ?? Color.White;
            shader.Set("costume", 0, member.Figure.Costume);
            shader.Set("bones", renderer.Bones);
            shader.Set("face", AtlasLayout.FaceShift(renderer.Face));
            shader.Set("tint", renderer.Material.GetVector(FigureRenderer.MainColor));
            shader.Set("flash", renderer.Flash.Rgba);
            shader.Set("flatColor", flat.Rgba);
            shader.Set("opacity", OpacityOf(renderer) * flat.A);
            member.Figure.Draw(member.Detail, renderer.Weapon);
        }
    }

    private static void Begin(ShaderProgram shader, in FrameView view)
    {
        FigureShaders.Begin(shader, view);
        shader.Set("sun", LightOn(view));
        shader.Set("shade", view.Atmosphere.Shade);
        shader.Set("rim", view.Atmosphere.Rim);
    }

    /// <summary>Half the sun, half a lamp over the camera's left shoulder, or fighters with the sun behind them would go dark.</summary>
    private static Vector3 LightOn(in FrameView view)
    {
        var ahead = view.Turn.Forward();
        var right = Vector3.Cross(Vector3.UnitY, ahead).NormalizedOrZero();
        var lamp = Vector3.Normalize(-0.55f * ahead - 0.60f * right + 0.70f * Vector3.UnitY);
        return Vector3.Normalize(view.Atmosphere.Sun * 0.45f + lamp * 0.75f);
    }
}
