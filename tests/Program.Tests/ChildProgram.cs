using System.Diagnostics;
using System.Reflection;

namespace Arena.Tests;

/// <summary>Starts programs on a data folder of their own, which is empty at first.</summary>
internal sealed class ChildProgram : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(7);

    /// <summary>Of X11. The one of the tests if null.</summary>
    public string? Screen { get; set; }

    public string Folder { get; } = Directory.CreateTempSubdirectory("arena-program-").FullName;

    private string SoundSetup => Path.Combine(Folder, "alsa.conf");

    /// <summary>Gives a machine without loudspeakers a sound device that takes samples and plays nothing.</summary>
    public void PlugInLoudspeakers() => File.WriteAllText(SoundSetup, "pcm.default { type null }");

    /// <summary>A window belongs to the main thread of a program, so scenes that need one start this assembly as a program.</summary>
    public static void Main(string[] scene) =>
        Type.GetType(scene[0])!.GetMethod(scene[1], BindingFlags.Static | BindingFlags.NonPublic)!.Invoke(null, null);

    public ProgramResult RunGame(params string[] arguments) => Run(typeof(DesktopGame).Assembly, arguments);

    /// <param name="scene">A private static method. It fails the test by throwing.</param>
    public void RunScene(Action scene)
    {
        var result = Run(typeof(ChildProgram).Assembly, [scene.Method.DeclaringType!.FullName!, scene.Method.Name]);
        Assert.True(result.ExitCode == 0, result.Errors);
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);

    private ProgramResult Run(Assembly program, string[] arguments)
    {
        var dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        var start = new ProcessStartInfo(dotnet, [program.Location, .. arguments])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
            Environment = { ["XDG_DATA_HOME"] = Folder, ["ALSA_CONFIG_PATH"] = SoundSetup },
        };
        if (Screen is not null) start.Environment["DISPLAY"] = Screen;
        using var process = Process.Start(start)!;
        var (output, errors) = (process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        if (!process.WaitForExit(Patience))
        {
            process.Kill();
            throw new TimeoutException($"It was not done after {Patience.TotalMinutes} minutes. {errors.Result}");
        }

        return new(process.ExitCode, output.Result, errors.Result);
    }
}

internal sealed record ProgramResult(int ExitCode, string Output, string Errors);
