using System.Diagnostics;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>
/// Enlarges a new window as the desktop does everything else. One as large as the screen would hide its edges behind the bars; maximised,
/// it takes what they leave free.
/// </summary>
internal static class InitialSize
{
    /// <summary>What the system's bar and the window's own title take of a screen's height, at most.</summary>
    private const int HeightOfBars = 96;

    /// <summary>A window that keeps its size for so long has the one that it was given.</summary>
    private static readonly TimeSpan Settled = TimeSpan.FromMilliseconds(60);

    public static void Apply(WindowSettings settings)
    {
        // Where windows are measured in points, the system enlarges them by itself.
        var scale = Raylib.GetRenderWidth() > Raylib.GetScreenWidth() ? 1 : Math.Max(1, Raylib.GetWindowScaleDPI().X);
        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var wanted = new Vector2(settings.Width, settings.Height) * scale;
        var size = Vector2.Min(wanted, screen - new Vector2(0, HeightOfBars * scale));
        if (scale > 1)
        {
            var corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
            Raylib.SetWindowSize((int)size.X, (int)size.Y);
            Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        }

        if (size != wanted) Raylib.MaximizeWindow();
        if (scale > 1) Await();
    }

    /// <summary>
    /// The system gives the new size a moment later, and the driver takes it over with the next frame. What is drawn before that fills only
    /// a corner.
    /// </summary>
    private static void Await()
    {
        var size = Vector2.Zero;
        for (var since = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(since) < Settled; Thread.Sleep(5))
        {
            Raylib.BeginDrawing();
            Raylib.EndDrawing();
            if (size == WindowPicture.Size) continue;
            size = WindowPicture.Size;
            since = Stopwatch.GetTimestamp();
        }
    }
}
