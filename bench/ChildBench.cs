using System.Diagnostics;

namespace Arena.Bench;

/// <summary>The bench itself in a fresh process, where nothing is warm and nothing is left running from an earlier measurement.</summary>
internal static class ChildBench
{
    /// <param name="settingsOf">A type from the program whose runtime settings apply.</param>
    /// <param name="arguments">What follows the command.</param>
    public static void Run(Type settingsOf, params string[] arguments)
    {
        var settings = Path.ChangeExtension(settingsOf.Assembly.Location, "runtimeconfig.json");
        var dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using var process =
            Process.Start(dotnet, ["exec", "--runtimeconfig", settings, typeof(ChildBench).Assembly.Location, .. arguments]);
        process.WaitForExit();
        if (process.ExitCode != 0) throw new InvalidOperationException($"'{string.Join(' ', arguments)}' has failed.");
    }
}
