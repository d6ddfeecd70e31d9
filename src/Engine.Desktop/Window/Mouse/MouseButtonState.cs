namespace Arena.Engine.Desktop.Window.Mouse;

/// <summary>One mouse button as the game sees it: the polled state, plus a replay of each press that polling has missed.</summary>
public sealed class MouseButtonState
{
    private int _missed;

    public bool IsDown { get; private set; }

    /// <param name="isPolledDown">What the window library reports.</param>
    /// <param name="presses">What the system has counted since the last frame.</param>
    public void Step(bool isPolledDown, int presses)
    {
        // Either source may be a frame ahead of the other, so a press counts as missed only in the frame after it was counted,
        // and one that was polled first is owed for one frame.
        var wasDown = IsDown;
        IsDown = isPolledDown || !wasDown && _missed > 0;
        _missed = Math.Max(0, _missed + presses);
        if (IsDown && !wasDown) _missed--;
    }
}
