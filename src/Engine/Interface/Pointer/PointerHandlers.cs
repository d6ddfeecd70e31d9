namespace Arena.Engine.Interface.Pointer;

/// <summary>
/// A component that the pointer can meet within the rectangle of its object. It covers whatever lies behind it. Events that it does
/// not handle itself go to the nearest object above that does.
/// </summary>
public interface IPointerTarget;

public interface IPointerEnter : IPointerTarget
{
    void OnPointerEnter(PointerEvent pointer);
}

/// <summary>The pointer has left, also while the button is held, or something covers the element now.</summary>
public interface IPointerExit : IPointerTarget
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerDown : IPointerTarget
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>Reaches the element that was pressed, wherever the pointer is by then.</summary>
public interface IPointerUp : IPointerTarget
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Pressed and let go on the same element.</summary>
public interface IPointerClick : IPointerTarget
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Every movement of the held pointer, from the first pixel on. Reaches the element that was pressed.</summary>
public interface IPointerDrag : IPointerTarget
{
    void OnPointerDrag(PointerEvent pointer);
}

public interface IPointerWheel : IPointerTarget
{
    void OnPointerWheel(PointerEvent pointer);
}
