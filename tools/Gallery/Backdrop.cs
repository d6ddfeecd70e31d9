using Arena.Engine.Desktop.Gpu;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Gallery;

/// <summary>Printed panels behind figures, each fading from one colour to another in halftone dots.</summary>
internal sealed class Backdrop : IDrawPass
{
    private const int Most = 8;

    private readonly ShaderProgram _shader = new("backdrop", Vertex, Fragment);
    private readonly GpuMesh<Vector2> _screen = new([new(-1, -1), new(3, -1), new(-1, 3)], [0, 1, 2], new VertexField(2));

    public IReadOnlyList<(Color Top, Color Bottom)> Panels { get; set; } = [(Color.FromHex(0xF3DDB6), Color.FromHex(0xE3C494))];

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        Span<Vector4> colors = stackalloc Vector4[Most * 2];
        for (var i = 0; i < Panels.Count; i++) (colors[i * 2], colors[i * 2 + 1]) = (Panels[i].Top.Rgba, Panels[i].Bottom.Rgba);
        _shader.Use(new(Culling.None));
        _shader.Set("size", view.Size);
        _shader.Set("count", (float)Panels.Count);
        _shader.Set("colors", colors);
        _screen.Draw();
    }

    private const string Vertex = "layout(location = 0) in vec2 p; void main() { gl_Position = vec4(p, 0.99999, 1.0); }";

    private const string Fragment = """
        uniform vec2 size;
        uniform float count;
        uniform vec4 colors[16];
        out vec4 color;

        void main()
        {
            vec2 p = gl_FragCoord.xy / size;
            float across = count > 1.0 ? p.x * count - (p.y - 0.5) * 0.28 : 0.5;
            int panel = int(clamp(across, 0.0, count - 0.01));
            vec2 grid = vec2(gl_FragCoord.x + gl_FragCoord.y, gl_FragCoord.x - gl_FragCoord.y) * 64.0 / size.y;
            float ink = smoothstep(0.0, 0.03, 0.70 * smoothstep(0.05, 0.95, p.y) - length(fract(grid) - 0.5));
            color = mix(colors[panel * 2 + 1], colors[panel * 2], ink);
            float border = abs(across - floor(across + 0.5));
            if (count > 1.0 && border < 0.018 && across > 0.5 && across < count - 0.5) color = vec4(0.055, 0.035, 0.09, 1.0);
        }
        """;
}
