using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window.Mouse;

internal sealed partial class WindowsPressCounter : IPressCounter
{
    private const int LeftButton = 1, RightButton = 2, MiddleButton = 4;
    private const int ButtonsSwapped = 23;
    private const int PressedSinceLastCall = 1;

    public void Count(Span<int> presses)
    {
        var (left, right) = GetSystemMetrics(ButtonsSwapped) == 0 ? (LeftButton, RightButton) : (RightButton, LeftButton);
        presses[0] += GetAsyncKeyState(left) & PressedSinceLastCall;
        presses[1] += GetAsyncKeyState(right) & PressedSinceLastCall;
        presses[2] += GetAsyncKeyState(MiddleButton) & PressedSinceLastCall;
    }

    [LibraryImport("user32.dll")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32.dll")]
    private static partial int GetSystemMetrics(int index);
}
