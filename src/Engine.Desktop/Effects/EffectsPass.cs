using Arena.Engine.Effects;

namespace Arena.Engine.Desktop.Effects;

/// <summary>
/// Draws all effects of a picture from one buffer. It comes last: effects test the depth of the scene and never write it.
/// </summary>
public sealed class EffectsPass : IDrawPass, IShadowCaster
{
    /// <summary>Printed dots along the diagonal of one picture's height.</summary>
    private const float DotsPerHeight = 90;

    private static readonly DrawState Solid = new(Culling.None, Depth.ReadOnly);
    private static readonly DrawState Dotted = Solid with { Blending = Blending.Alpha };

    private readonly DrawingWorld _game;
    private readonly EffectPainter _painter = new();
    private readonly EffectCanvas _canvas = new();
    private readonly EffectCanvas _shadows = new(capacity: 2_000);
    private readonly GpuStream<EffectVertex> _stream;
    private readonly GpuStream<EffectVertex> _shadowStream;
    private readonly ShaderProgram _solid = ShaderProgram.Load(typeof(EffectsPass), "effect");
    private readonly ShaderProgram _dotted = ShaderProgram.Load(typeof(EffectsPass), "effect", "DOTS");

    /// <param name="game">Its wording holds in films, too, which are worlds of their own.</param>
    public EffectsPass(DrawingWorld game)
    {
        _game = game;
        _stream = StreamFor(_canvas.Triangles);
        _shadowStream = StreamFor(_shadows.Triangles);
    }

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        _canvas.Begin(view.Eye, view.Turn, view.FieldOfView, view.Size.Y, view.Atmosphere.LightIn(view.Turn));
        _canvas.Wording = _game.Wording;
        _painter.Paint(_canvas, drawing);
        if (_canvas.Triangles.Count == 0) return;

        _stream.Load(_canvas.Triangles.Vertices, _canvas.Triangles.Indices);
        DrawRuns(view);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        _stream.Load(new EffectVertex[3], [0, 1, 2]);
        _dotted.Use(Dotted);
        _stream.Draw(0, 3);
        _solid.Use(Solid);
        _stream.Draw(0, 3);
    }

    public void DrawShadows(ShadowMask mask, DrawingWorld drawing)
    {
        _shadows.Begin(Vector3.Zero, Quaternion.Identity, 1, 1, Vector3.UnitY);
        _painter.PaintShadows(_shadows, drawing);
        if (_shadows.Triangles.Count == 0) return;
        _solid.Use(ShadowMask.Flat);
        _solid.Set("viewProjection", mask.Projection);
        _shadowStream.Load(_shadows.Triangles.Vertices, _shadows.Triangles.Indices);
        _shadowStream.Draw(0, _shadows.Triangles.Indices.Length);
    }

    private static GpuStream<EffectVertex> StreamFor(TriangleBuffer triangles) =>
        new(triangles.MostVertices, triangles.MostIndices, new(3), new(4, IsBytes: true));

    private void DrawRuns(in FrameView view)
    {
        _dotted.Use(Dotted);
        _dotted.Set("viewProjection", view.ViewProjection);
        _dotted.Set("dotsPerPixel", DotsPerHeight / view.Size.Y);
        _solid.Use(Solid);
        _solid.Set("viewProjection", view.ViewProjection);

        var runs = _canvas.Triangles.Runs;
        for (var i = 0; i < runs.Length; i++)
        {
            if (runs[i].IsDotted) _dotted.Use(Dotted);
            else _solid.Use(Solid);
            var end = i + 1 < runs.Length ? runs[i + 1].FirstIndex : _canvas.Triangles.Indices.Length;
            _stream.Draw(runs[i].FirstIndex, end - runs[i].FirstIndex);
        }
    }
}
