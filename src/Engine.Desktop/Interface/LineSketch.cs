namespace Arena.Engine.Desktop.Interface;

internal sealed class LineSketch : Sketch
{
    private Painting? _white;

    public override bool IsWhole => _white is { IsReady: true };

    public override void Prepare(in ShownGraphic shown, PaintingRoom room)
    {
        Follow(shown, Vector2.Zero, Vector2.One);
        _white = room.White;
    }

    public override void Keep(PaintingRoom room) => room.Order(_white!);

    public override void Draw(in ShownGraphic shown, in DrawingState state, InterfaceBatch batch)
    {
        if (!IsWhole) return;
        var line = (Polyline)shown.Graphic;
        var surface = Surface.Plain(_white!.Place!, Size);
        var brush = new Brush(batch, StandingOf(shown), surface, state with { Texture = surface.Texture, IsExact = true }, ColorOf(shown));
        for (var i = 1; i < line.Points.Count; i++) brush.Line(Down(line.Points[i - 1]), Down(line.Points[i]), line.Width);
    }

    private static Vector2 Down(Vector2 point) => new(point.X, -point.Y);
}
