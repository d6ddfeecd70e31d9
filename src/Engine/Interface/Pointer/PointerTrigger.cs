/*
 * Passes pointer events on to callbacks registered at run time. PointerInput calls the six
 * interface methods, each of which names its moment, and Call then runs the entries added for it.
 */
using Arena.Engine.Collections;

namespace Arena.Engine.Interface.Pointer;

public enum PointerMoment
{
    Enter,
    Exit,
    Down,
    Up,
    Click,
    Drag,
}

/// <summary>Calls whoever asked at a moment of the pointer. Entries may be found and taken away again.</summary>
public sealed class PointerTrigger : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, IPointerDrag
{
    private readonly SharedList<Entry> _entries = new();

    /// <summary>
    /// Keep the returned entry to remove it later.
    /// </summary>
    public Entry Add(PointerMoment moment, Action<PointerEvent> call)
    {
        var entry = new Entry(moment, call);
        _entries.Add(entry);
        return entry;
    }

    /// <summary>
    /// Gives the first entry for the moment, or null if there is none.
    /// </summary>
    public Entry? Find(PointerMoment moment) => Array.Find(_entries.Items, entry => entry.Moment == moment);

    public void Remove(Entry entry) => _entries.Remove(entry);

    public void OnPointerEnter(PointerEvent pointer) => Call(PointerMoment.Enter, pointer);
    public void OnPointerExit(PointerEvent pointer) => Call(PointerMoment.Exit, pointer);
    public void OnPointerDown(PointerEvent pointer) => Call(PointerMoment.Down, pointer);
    public void OnPointerUp(PointerEvent pointer) => Call(PointerMoment.Up, pointer);
    public void OnPointerClick(PointerEvent pointer) => Call(PointerMoment.Click, pointer);
    public void OnPointerDrag(PointerEvent pointer) => Call(PointerMoment.Drag, pointer);

    /// <summary>
    /// An exception from one entry skips the later ones.
    /// </summary>
    private void Call(PointerMoment moment, PointerEvent pointer)
    {
        foreach (var entry in _entries.Items)
            if (entry.Moment == moment)
                entry.Call(pointer);
    }

    public sealed record Entry(PointerMoment Moment, Action<PointerEvent> Call);
}
