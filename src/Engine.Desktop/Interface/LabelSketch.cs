using Arena.Engine.Interface.Text;
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Interface;

internal sealed class LabelSketch : Sketch
{
    private TextLayout? _text;
    private TextStyle? _style;
    private Painting? _ink;
    private Painting? _letters;
    private Color _paintedColor;
    private bool _hasColors;

    public override bool IsWhole => _letters is null or { IsReady: true } && _ink is null or { IsReady: true };

    public override void Prepare(in ShownGraphic shown, PaintingRoom room)
    {
        var label = (Label)shown.Graphic;
        var text = label.Layout;
        Follow(shown, label.TextCorner, text.Size);
        if (text != _text && !IsGrowing(text, label.Style)) Take(text, label.Style);

        // Letters are coloured while they are drawn, unless some have a colour of their own.
        var color = _hasColors ? label.Color.WithAlpha(1) : Color.White;
        if (text.Pieces.Count == 0 || Suits(_letters, shown, out var scale) && color == _paintedColor)
        {
            Keep(room);
            return;
        }

        (_text, _paintedColor) = (text, color);
        (_letters, _ink) = PaintingsOf(label, color, scale, room);
        Keep(room);
    }

    public override void OrderAhead(Graphic graphic, float scale, PaintingRoom room)
    {
        var label = (Label)graphic;
        if (label.Layout.Pieces.Count == 0) return;
        var (letters, ink) = PaintingsOf(label, Color.White, scale, room);
        room.OrderAhead(letters);
        if (ink is not null) room.OrderAhead(ink);
    }

    public override void Keep(PaintingRoom room)
    {
        if (_letters is not null) room.Order(_letters);
        if (_ink is not null) room.Order(_ink);
    }

    public override void Draw(in ShownGraphic shown, in DrawingState state, InterfaceBatch batch)
    {
        if (_letters is null || !IsWhole) return;
        var alpha = shown.Alpha * shown.Graphic.Color.A;
        if (_ink is not null) Lay(_ink, shown, state, batch, InterfaceBatch.Pack(shown.Tint ?? Color.White, alpha));
        var color = shown.Tint ?? (_hasColors ? Color.White : shown.Graphic.Color.WithAlpha(1));
        Lay(_letters, shown, state, batch, InterfaceBatch.Pack(color, alpha));
    }

    private static (Painting Letters, Painting? Ink) PaintingsOf(Label label, Color color, float scale, PaintingRoom room)
    {
        var (text, style) = (label.Layout, label.Style);
        return (
            room.Of(new(text.Request, style, TextLayer.Letters, color, scale), text),
            style.Ink > 0 ? room.Of(new(text.Request, style, TextLayer.Ink, Color.White, scale), text) : null);
    }

    private void Take(TextLayout text, TextStyle style)
    {
        (_text, _style) = (text, style);
        _letters = _ink = null;
        _hasColors = text.Pieces.Any(static piece => piece.Format.Color is not null);
    }

    /// <summary>A text that grows or shrinks is not painted anew for each step.</summary>
    private bool IsGrowing(TextLayout text, TextStyle style) =>
        _letters is not null && !IsResting && style == _style && IsSameButForSize(text.Request, _text!.Request);

    private void Lay(Painting painting, in ShownGraphic shown, in DrawingState state, InterfaceBatch batch, uint color)
    {
        var surface = Surface.Of(painting, Size, Standing);
        new Brush(batch, StandingOf(shown), surface, state with { Texture = surface.Texture, IsExact = surface.IsExact }, color).Whole();
    }

    private static bool IsSameButForSize(in TextRequest one, in TextRequest other) =>
        one with { Width = other.Width, Format = one.Format with { Size = other.Format.Size } } == other;
}
