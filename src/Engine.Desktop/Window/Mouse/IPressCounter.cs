namespace Arena.Engine.Desktop.Window.Mouse;

/// <summary>
/// Counts presses of the mouse buttons by asking the system. The window library only reports their state at each poll,
/// and so misses a tap that begins and ends between two frames.
/// </summary>
internal interface IPressCounter
{
    /// <summary>Adds the presses since the last call, anywhere on the screen: left, right, middle.</summary>
    void Count(Span<int> presses);

    /// <summary>Null where the system can't be asked.</summary>
    static IPressCounter? Open()
    {
        try
        {
            IPressCounter? counter = OperatingSystem.IsWindows() ? new WindowsPressCounter()
                : OperatingSystem.IsMacOS() ? new MacPressCounter()
                : X11PressCounter.Open();
            counter?.Count(stackalloc int[3]);
            return counter;
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            return null;
        }
    }
}
