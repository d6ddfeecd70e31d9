using System.ComponentModel;
using System.Diagnostics;

namespace Arena.Gallery;

/// <summary>Whether somebody can look at a window.</summary>
internal static class Spectators
{
    /// <summary>A window can be opened. On Linux it needs a screen to be named.</summary>
    public static bool HasScreen => !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 };

    /// <summary>Nobody sits before the screen that xvfb-run makes for one command: a window there would never be closed.</summary>
    public static bool AreThere => HasScreen && Environment.GetEnvironmentVariable("XAUTHORITY")?.Contains("xvfb-run") != true;

    /// <summary>The same command again, on a screen that nobody sees. Pictures need one to be drawn.</summary>
    public static int RunOnVirtualScreen(string[] arguments)
    {
        string[] command = ["-a", "-s", "-screen 0 1280x720x24", "dotnet", Environment.GetCommandLineArgs()[0], .. arguments];
        try
        {
            using var process = Process.Start("xvfb-run", command);
            process.WaitForExit();
            return process.ExitCode;
        }
        catch (Win32Exception)
        {
            Console.Error.WriteLine("There is no screen to draw on, and no xvfb-run to make one. The package xvfb brings it.");
            return 1;
        }
    }
}
