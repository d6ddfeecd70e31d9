using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window;

/// <summary>Keeps the screen awake by resetting the system's idle timer, so nothing has to be undone when the game ends.</summary>
internal sealed partial class ScreenSaver
{
    private const string X11 = "libX11.so.6";
    private const uint DisplayRequired = 2;
    private const byte UserActivity = 1;
    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(20);

    private long _lastReset = Stopwatch.GetTimestamp();
    private nint _display;

    /// <summary>Cheap enough for every frame.</summary>
    public void Postpone()
    {
        if (Stopwatch.GetElapsedTime(_lastReset) < Interval) return;
        _lastReset = Stopwatch.GetTimestamp();
        try
        {
            ResetIdleTimer();
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // On a system without the call the screen sleeps as usual.
        }
    }

    private void ResetIdleTimer()
    {
        if (OperatingSystem.IsWindows()) SetThreadExecutionState(DisplayRequired);
        else if (OperatingSystem.IsMacOS()) UpdateSystemActivity(UserActivity);
        else ResetX11();
    }

    private void ResetX11()
    {
        if (_display == 0) _display = Screen.OpenDisplay(0);
        if (_display == 0) return;
        XResetScreenSaver(_display);
        XFlush(_display);
    }

    [LibraryImport("kernel32.dll")]
    private static partial void SetThreadExecutionState(uint flags);

    [LibraryImport("/System/Library/Frameworks/CoreServices.framework/CoreServices")]
    private static partial void UpdateSystemActivity(byte activity);

    [LibraryImport(X11)]
    private static partial void XResetScreenSaver(nint display);

    [LibraryImport(X11)]
    private static partial void XFlush(nint display);
}
