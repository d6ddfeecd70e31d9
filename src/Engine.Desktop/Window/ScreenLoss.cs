using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Arena.Engine.Desktop.Window;

/// <summary>
/// A screen of X11 can go while the window is open, and its library then ends the process. It reports the loss just before: the last
/// moment to save.
/// </summary>
internal static unsafe partial class ScreenLoss
{
    private static Action _lost = () => { };

    /// <param name="lost">Must not touch the window. The program ends after it.</param>
    public static void Watch(Action lost)
    {
        _lost = lost;
        if (OperatingSystem.IsLinux()) SetErrorHandler(&End);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int End(nint display)
    {
        _lost();
        Environment.Exit(1);
        return 0;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XSetIOErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
