using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Interface.Controls;

/// <summary>Tells a direction while it is held, and none when it is let go.</summary>
public sealed class Stick : Component, IPointerDown, IPointerDrag, IPointerUp
{
    /// <summary>Length 0 to 1, y up.</summary>
    public Vector2 Direction { get; private set; }

    /// <summary>Way of the knob from the middle to the edge.</summary>
    public float Reach { get; set; } = 100;

    /// <summary>Follows the pointer; anchored to the middle.</summary>
    public Rectangle? Knob { get; set; }

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);
    public void OnPointerDrag(PointerEvent pointer) => Follow(pointer);
    public void OnPointerUp(PointerEvent pointer) => Point(Vector2.Zero);

    protected override void OnDisabled() => Point(Vector2.Zero);

    private void Follow(PointerEvent pointer)
    {
        var rectangle = Object.Rectangle();
        var way = (rectangle.FromCanvas(pointer.CanvasPosition) - rectangle.Area.Center) / Reach;
        Point(way.Length() > 1 ? Vector2.Normalize(way) : way);
    }

    private void Point(Vector2 direction)
    {
        Direction = direction;
        if (Knob is not null) Knob.AnchoredPosition = direction * Reach;
    }
}
