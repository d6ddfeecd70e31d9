using System.Diagnostics;
using Arena.Engine.Desktop.Tests.Figures;
using Arena.Engine.Desktop.Tests.Interface;
using Arena.Engine.Desktop.Tests.Window;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests;

/// <summary>A window belongs to the main thread of a program, which a test never runs on. So the test assembly is started as one.</summary>
internal static class PictureProgram
{
    private static readonly Dictionary<string, Action<string>> Scenes = new()
    {
        [nameof(Landmarks)] = Landmarks.Draw,
        [nameof(Dummies)] = Dummies.Draw,
        [nameof(InterfaceLandmarks)] = InterfaceLandmarks.Draw,
        [nameof(Mosaic)] = Mosaic.Draw,
        [nameof(LargePictures)] = LargePictures.Draw,
        [nameof(BusyFrames)] = BusyFrames.Draw,
        [nameof(LatePage)] = LatePage.Draw,
        [nameof(BrokenPicture)] = BrokenPicture.Draw,
    };

    public static void Main(string[] arguments) => Scenes[arguments[0]](arguments[1]);

    /// <summary>What a scene's window shows.</summary>
    public static SKBitmap Run(string scene)
    {
        var folder = Directory.CreateTempSubdirectory("arena-window-");
        var file = Path.Combine(folder.FullName, "picture.png");
        var dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        using var program = Process.Start(
            new ProcessStartInfo(dotnet, [typeof(PictureProgram).Assembly.Location, scene, file]) { RedirectStandardError = true })!;
        var errors = program.StandardError.ReadToEnd();
        program.WaitForExit();
        Assert.True(program.ExitCode == 0, errors);
        var picture = SKBitmap.Decode(file);
        folder.Delete(recursive: true);
        return picture;
    }
}
