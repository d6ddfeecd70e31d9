namespace Arena.Engine.Interface.Pointer;

/// <summary>What the pointer does. One object serves all events: read it, don't keep it.</summary>
public sealed class PointerEvent
{
    /// <summary>Pixels from the lower left corner of the picture, y up.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Way in pixels since the last frame, y up.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>The same place and way in canvas units.</summary>
    public Vector2 CanvasPosition { get; internal set; }

    public Vector2 CanvasMovement { get; internal set; }

    /// <summary>Notches of the wheel, positive away from the player.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The element that took the press, while the button is held.</summary>
    public SceneObject? Pressed { get; internal set; }

    internal bool IsClick { get; set; }

    /// <summary>The press has turned into something else, such as scrolling, and clicks nobody.</summary>
    public void CancelClick() => IsClick = false;
}
