/*
 * Checks the triangles that the effect canvas collects: that it respects its capacity, sorts them
 * by how they are drawn, and can move shapes along the line of sight. The constructor begins a
 * picture with the eye at (0, 1, -5); the tests add shapes and read Triangles.
 */
using Arena.Engine.Effects;

namespace Arena.Engine.Tests.Effects;

public class EffectCanvasTests
{
    private readonly EffectCanvas _canvas = new(capacity: 500);

    public EffectCanvasTests() => _canvas.Begin(new(0, 1, -5), Quaternion.Identity, 46, 720, Vector3.UnitY);

    [Fact]
    public void What_does_not_fit_is_left_out_whole()
    {
        // Far more than 500 vertices are asked for, with solid, thinned and holed shapes mixed, so
        // the limit is met in different places.
        for (var i = 0; i < 100; i++)
        {
            var tone = EffectColor.FromHex(0xFFD628, i % 3 == 0 ? 0.5f : 1);
            _canvas.Fill(FlatShapes.Circle, _canvas.Facing(new(i, 1, 0), 1), tone, hole: i % 2 * 0.5f);
            _canvas.Write("POW!", _canvas.Facing(new(i, 2, 0), 0.2f), tone);
        }

        var triangles = _canvas.Triangles;
        // The lower bound catches a canvas that gives up too early. A shape cut in half would
        // leave indices beyond the last vertex.
        Assert.InRange(triangles.Vertices.Length, 450, 500);
        foreach (var index in triangles.Indices) Assert.True(index < triangles.Vertices.Length);
        foreach (var vertex in triangles.Vertices) Assert.True(float.IsFinite(vertex.Position.LengthSquared()));
    }

    /// <summary>Dots need blending, which is slow: only what really fades may ask for it.</summary>
    [Fact]
    public void Dotted_triangles_are_drawn_apart_and_gone_ones_not_at_all()
    {
        var place = _canvas.Facing(Vector3.Zero, 1);
        _canvas.Fill(FlatShapes.Disc, place, EffectColor.White);
        _canvas.Fill(FlatShapes.Disc, place, EffectColor.White.Thinned(1));
        _canvas.Fill(FlatShapes.Disc, place, EffectColor.White.Thinned(0.4f));
        _canvas.Fill(FlatShapes.Disc, place, EffectColor.White.Thinned(0));
        // The first two discs are fully solid and share one run, the third is dotted, and the
        // fourth is gone. Hence two runs but three discs.
        Assert.Equal([false, true], _canvas.Triangles.Runs.ToArray().Select(run => run.IsDotted));
        Assert.Equal(3 * FlatShapes.Disc.Points.Length, _canvas.Triangles.Count);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(-0.5f)]
    public void A_pulled_thing_keeps_its_place_and_size_in_the_picture(float metres)
    {
        var point = new Vector3(1, 2, 4);
        // Positive metres pull towards the eye, negative ones push away. The point is 9.11 from
        // the eye; pulled by 0.5 it is at 8.61, and its size has to shrink to 8.61 / 9.11, about
        // 0.945, to look the same.
        var (pulled, size) = _canvas.Pull(point, metres);
        var (before, after) = (point - _canvas.Eye, pulled - _canvas.Eye);
        Assert.Equal(metres, before.Length() - after.Length(), 3);
        Assert.Equal(1 / before.Length(), size / after.Length(), 4);
        Assert.Equal(1, Vector3.Dot(Vector3.Normalize(before), Vector3.Normalize(after)), 4);
    }
}
