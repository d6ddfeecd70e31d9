using Arena.Engine.Effects;

namespace Arena.Engine.Desktop.Effects;

/// <summary>The rays that stand in for the place while a comic panel runs.</summary>
public sealed class ComicPanelPass : IDrawPass
{
    private readonly ShaderProgram _rays = ShaderProgram.Load(typeof(ComicPanelPass), "panel");
    private readonly GpuMesh<Vector2> _picture = new([new(-1, -1), new(3, -1), new(-1, 3)], [0, 1, 2], new VertexField(2));

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (drawing.Of<ComicPanel>() is [.., ComicPanel panel]) DrawRays(view, panel.Centre, panel.Variant);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing) => DrawRays(view, Vector3.Zero, variant: 0);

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
