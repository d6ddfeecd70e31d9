using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Tests.Interface;

/// <summary>Writes down everything the pointer does to it.</summary>
internal sealed class PointerDiary : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, IPointerDrag
{
    public List<string> Lines { get; } = [];

    public void OnPointerEnter(PointerEvent pointer) => Lines.Add("enter");
    public void OnPointerExit(PointerEvent pointer) => Lines.Add("exit");
    public void OnPointerDown(PointerEvent pointer) => Lines.Add("down");
    public void OnPointerUp(PointerEvent pointer) => Lines.Add("up");
    public void OnPointerClick(PointerEvent pointer) => Lines.Add("click");
    public void OnPointerDrag(PointerEvent pointer) => Lines.Add($"drag {pointer.Movement.X:0} {pointer.Movement.Y:0}");

    public string[] Take()
    {
        string[] lines = [.. Lines];
        Lines.Clear();
        return lines;
    }
}
