using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window;

/// <summary>For when no window of ours can be opened. Only Windows has such a message ready; elsewhere the console has to do.</summary>
public static partial class SystemMessage
{
    private const uint ErrorIcon = 0x10;

    /// <summary>Waits until the player has closed it.</summary>
    public static void Show(string title, string text)
    {
        if (OperatingSystem.IsWindows()) MessageBox(0, text, title, ErrorIcon);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint owner, string text, string title, uint type);
}
