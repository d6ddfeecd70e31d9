namespace Arena.Engine.Interface.Pointer;

/// <summary>
/// Keeps the pointer from what lies behind its rectangle. Every popup that wants an answer has one over the whole screen.
/// </summary>
public sealed class PointerBlocker : Component, IPointerDown, IPointerWheel
{
    public void OnPointerDown(PointerEvent pointer)
    {
    }

    public void OnPointerWheel(PointerEvent pointer)
    {
    }
}
