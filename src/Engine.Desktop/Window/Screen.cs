using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window;

/// <summary>Asks for a screen before the window library does: without one the library ends the whole process.</summary>
internal static partial class Screen
{
    /// <summary>Needed before there is a window whose driver could be asked, so on Linux it goes by the card's device file.</summary>
    public static bool HasGraphicsCard => !OperatingSystem.IsLinux()
        || Environment.GetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE") is null or "" or "0"
        && (File.Exists("/dev/dri/renderD128") || File.Exists("/dev/nvidia0") || File.Exists("/dev/dxg"));

    /// <exception cref="NoScreenException">There is none.</exception>
    public static void Require()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // Never closed: a virtual screen starts anew when its only guest leaves, just as the window wants to open.
            if (OpenDisplay(0) != 0) return;
        }
        catch (DllNotFoundException)
        {
            throw new NoScreenException("No window can be opened: the system library libX11 is missing.");
        }

        throw new NoScreenException(Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } name
            ? $"No window can be opened: the screen {name} is gone, or refuses this user."
            : "No window can be opened: there is no screen.");
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    public static partial nint OpenDisplay(nint name);
}
