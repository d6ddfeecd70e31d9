using System.Numerics;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Gpu;
using Arena.Engine.Drawing;
using Arena.Engine.Scenes;

namespace Arena.Engine.Desktop.Tests.Window;

/// <summary>Coloured squares at known places, drawn in a real window by a program of its own, as any game is.</summary>
internal static class Landmarks
{
    public static readonly Vector2 PictureSize = new(640, 360);

    public static Camera AddCamera(World world)
    {
        world.Drawing.PictureSize = PictureSize;
        return new Template("camera", root => root.Add<Camera>()).Spawn(world, new(0, 0, -10)).Require<Camera>();
    }

    public static void Draw(string picture)
    {
        var world = new World();
        using var window = new GameWindow(world, new() { Width = (int)PictureSize.X, Height = (int)PictureSize.Y });
        AddCamera(world);

        // Whatever fails takes nothing else away, also when it leaves the card in a state of its own.
        window.Layers.Add(static () => throw new InvalidOperationException("This layer always fails."));

        // The near square comes before the far one that it covers, so only depth can put it in front.
        window.Layers.Add(new Renderer(
            world,
            new Broken(),
            new Square(new(3, 0, 0), 1, new(1, 0, 0)),
            new Square(new(0, 3, 0), 1, new(0, 1, 0)),
            new Square(new(0, 0, -5), 0.5f, new(0, 0, 1)),
            new Square(new(0, 0, 0), 2, new(1, 1, 0)),
            new Square(new(-3, 0, 0), 1, new(1, 1, 1), isTurnedAway: true)).Draw);
        window.Run(3, picture);
    }

    private sealed class Broken : IDrawPass
    {
        private readonly RenderTarget _other = new(8, 8);

        public void Draw(in FrameView view, DrawingWorld drawing)
        {
            _other.Begin();
            new DrawState(Culling.Front, Depth.ReadOnly, Blending.Alpha).Apply();
            throw new InvalidOperationException("This pass always fails.");
        }
    }

    /// <summary>Faces the camera, or shows it the back, which nobody should see.</summary>
    private sealed class Square(Vector3 middle, float size, Vector3 color, bool isTurnedAway = false) : IDrawPass
    {
        private const string VertexShader = """
            layout(location = 0) in vec3 place;
            uniform mat4 view;
            void main() { gl_Position = view * vec4(place, 1.0); }
            """;

        private const string FragmentShader = """
            uniform vec3 color;
            out vec4 pixel;
            void main() { pixel = vec4(color, 1.0); }
            """;

        private readonly ShaderProgram _shader = new("square", VertexShader, FragmentShader);

        private readonly GpuMesh<Vector3> _mesh = new(
            [
                middle + new Vector3(-size, size, 0), middle + new Vector3(size, size, 0),
                middle + new Vector3(size, -size, 0), middle + new Vector3(-size, -size, 0),
            ],
            isTurnedAway ? [0, 1, 2, 0, 2, 3] : [0, 2, 1, 0, 3, 2],
            new VertexField(3));

        public void Draw(in FrameView view, DrawingWorld drawing)
        {
            _shader.Use();
            _shader.Set("view", view.ViewProjection);
            _shader.Set("color", color);
            _mesh.Draw();
        }
    }
}
