using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>
/// Without OpenGL 3.3 the window library crashes the process. It reports the reason just before: the last moment to tell the player.
/// </summary>
internal static unsafe class GraphicsGuard
{
    /// <summary>The reports of a missing interface, version or pixel format.</summary>
    private static readonly string[] Refusals = ["GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545"];

    private static Action _refused = () => { };

    /// <param name="open">Opens the window.</param>
    /// <param name="refused">Tells that there will be none. The program ends then.</param>
    public static void Watch(Action open, Action refused)
    {
        _refused = refused;
        Raylib.SetTraceLogCallback(&Hear);
        open();
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* arguments)
    {
        var message = Raylib_cs.Logging.GetLogMessage((nint)format, (nint)arguments);
        if (!Refusals.Any(message.StartsWith)) return;
        _refused();
        Environment.Exit(1);
    }
}
