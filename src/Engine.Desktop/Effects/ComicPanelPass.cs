using System.Numerics;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using Arena.Engine.Effects;
using Raylib_cs;

namespace Arena.Engine.Desktop.Effects;

/// <summary>Draws the passes of a place: floor, houses, sky. While a comic panel runs it draws that instead.</summary>
public sealed class ComicPanelPass(params IDrawPass[] place) : IDrawPass
{
    private const string Vertex = """
        layout(location = 0) in vec2 aPosition;
        void main() { gl_Position = vec4(aPosition, 0.99999, 1.0); }
        """;

    private const string Fragment = """
        uniform float uHeight;
        uniform vec3 uCentre; // in pixels, and the variant
        out vec4 oColor;
        float chance(float seed, float factor) { return fract(sin(floor(seed) * factor) * 43.7); }
        void main() {
            vec2 point = (gl_FragCoord.xy - uCentre.xy) / uHeight;
            float distance = length(point);
            float angle = atan(point.y, point.x) * 7.0 + uCentre.z * 0.9;
            float ray = step(abs(fract(angle) - 0.5), 0.10 + 0.22 * chance(angle, 12.9) + distance * 0.06)
                * step(0.20 + 0.25 * chance(angle, 78.2), distance);
            vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) / uHeight * 46.0;
            float dots = step(length(fract(grid) - 0.5), 0.02 + distance * 0.75);
            vec3 paper = mix(vec3(1.0, 0.80, 0.20), vec3(0.98, 0.40, 0.24), dots);
            oColor = vec4(mix(paper, vec3(0.09, 0.05, 0.14), ray), 1.0);
        }
        """;

    private readonly ShaderProgram _rays = new("comic panel", Vertex, Fragment);
    private readonly GpuMesh<Vector2> _picture = new([new(-1, -1), new(3, -1), new(-1, 3)], [0, 1, 2], new VertexField(2));

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (drawing.Of<ComicPanel>() is { Count: > 0 } panels)
        {
            DrawRays(view, (ComicPanel)panels[^1]);
            return;
        }

        foreach (var pass in place) pass.Draw(view, drawing);
    }

    private void DrawRays(in FrameView view, ComicPanel panel)
    {
        var centre = Vector4.Transform(new Vector4(panel.Centre, 1), view.ViewProjection);
        var pixels = (new Vector2(centre.X, centre.Y) / centre.W + Vector2.One) / 2 * view.Size;
        _rays.Use();
        _rays.Set("uHeight", view.Size.Y);
        _rays.Set("uCentre", new Vector3(pixels, panel.Variant));
        Rlgl.DisableBackfaceCulling();
        _picture.Draw();
        Rlgl.EnableBackfaceCulling();
    }
}
