using Arena.Engine.Effects;

namespace Arena.Engine.Desktop.Effects;

/// <summary>Draws the passes of a place: floor, houses, sky. While a comic panel runs it draws that instead.</summary>
public sealed class ComicPanelPass(params IDrawPass[] place) : IDrawPass
{
    private readonly ShaderProgram _rays = ShaderProgram.Load(typeof(ComicPanelPass), "panel");
    private readonly GpuMesh<Vector2> _picture = new([new(-1, -1), new(3, -1), new(-1, 3)], [0, 1, 2], new VertexField(2));

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (drawing.Of<ComicPanel>() is { Count: > 0 } panels)
        {
            var panel = (ComicPanel)panels[^1];
            DrawRays(view, panel.Centre, panel.Variant);
            return;
        }

        foreach (var pass in place) pass.Draw(view, drawing);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        DrawRays(view, Vector3.Zero, variant: 0);
        foreach (var pass in place) pass.WarmUp(view, drawing);
    }

    private void DrawRays(in FrameView view, Vector3 middle, float variant)
    {
        var centre = Vector4.Transform(new Vector4(middle, 1), view.ViewProjection);
        var pixels = (new Vector2(centre.X, centre.Y) / centre.W + Vector2.One) / 2 * view.Size;
        _rays.Use(new(Culling.None));
        _rays.Set("height", view.Size.Y);
        _rays.Set("centre", new Vector3(pixels, variant));
        _picture.Draw();
    }
}
