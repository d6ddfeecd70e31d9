using System.Numerics;
using Arena.Engine.Interface;

namespace Arena.Engine.Desktop.Interface;

internal sealed class LineSketch : Sketch
{
    public override void Prepare(in ShownGraphic shown, PaintingRoom room) => Follow(shown, Vector2.Zero, Vector2.One);

    public override void Keep(PaintingRoom room)
    {
    }

    public override void Draw(in ShownGraphic shown, in DrawingState state, InterfaceBatch batch)
    {
        var line = (Polyline)shown.Graphic;
        var surface = Surface.White(Size);
        var brush = new Brush(batch, StandingOf(shown), surface, state with { Texture = surface.Texture }, ColorOf(shown));
        for (var i = 1; i < line.Points.Count; i++) brush.Line(Down(line.Points[i - 1]), Down(line.Points[i]), line.Width);
    }

    private static Vector2 Down(Vector2 point) => new(point.X, -point.Y);
}
