using System.Diagnostics;
using Arena.Content;
using Arena.Content.Cast;
using Arena.Content.Heroes.Lynx;
using Arena.Content.Interface;
using Arena.Content.Interface.Photos;
using Arena.Engine.Desktop;
using Arena.Engine.Drawing;
using Arena.Game.UI;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.UI.Windows.Loading;
using Raylib_cs;

namespace Arena.Bench.Drawing;

/// <summary>
/// Every registered window at 1280 x 720, without an arena behind it: the slowest frame while it opens for the first time in a run, and
/// its usual frame afterwards.
/// </summary>
public static class WindowsBench
{
    private const int OpeningFrames = 45;
    private const int SteadyFrames = 61;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("arena-bench-");
        var results = new List<Result>();
        var firstEver = 0.0;
        foreach (var window in new GameSet(typeof(WindowsBench).Assembly).Content.Interface.Windows)
        {
            // A window takes its photos once after the game is installed, and finds them on the disk from then on.
            var result = Measure(window, folder);
            firstEver = Math.Max(firstEver, result.Opening);
            if (result.TookPhotos) Console.WriteLine($"  {result.Name,-28} opens in {result.Opening,5:0.0} ms while it takes its photos");
            if (result.TookPhotos) result = Measure(window, folder);
            Console.WriteLine($"  {result.Name,-28} opens in {result.Opening,5:0.0} ms, then {result.Steady,5:0.0} ms");
            results.Add(result);
        }

        folder.Delete(recursive: true);
        var (opening, steady) = (results.MaxBy(result => result.Opening), results.MaxBy(result => result.Steady));
        Figure.Print("interface.windows.opening.takingPhotos", firstEver, "ms", 50);
        Figure.Print($"interface.windows.opening.{opening.Name}", opening.Opening, "ms", 50);
        Figure.Print($"interface.windows.steady.{steady.Name}", steady.Steady, "ms", 1000 / 60.0);
    }

    private static Result Measure(AuthoredView window, DirectoryInfo folder)
    {
        var pictures = new PaintedPictures(folder.FullName, new ConsoleLogger());
        var world = ArenaGame.CreateWorld(seed: 1, new MemoryLogger());
        using var host = new DesktopHost(
            world, HostSettings.Unpaced() with { Fonts = Fonts.Sources, Pictures = pictures, PaintsAhead = true });
        host.Window.Layers.Add(WaitForDrawing);
        var set = new GameSet(typeof(WindowsBench).Assembly);
        var stage = new WindowStage(world, set);

        // What the loading screen hides in the program.
        var loading = stage.Model<LoadingPopupViewModel>();
        loading.Show.Execute(null);
        host.Wardrobe.Prepare(Roster.Heroes).Wait();
        while (!stage.Resolve<WindowWarmUp>().IsDone) host.Window.Run(1);
        loading.Hide.Execute(null);

        // In the program a figure has been loaded by now, and the first fade has taken the postcards and warmed up the shaders.
        foreach (var postcard in LocationSprites.Photos) host.Interface!.Album!.Find(postcard);
        host.Interface!.Album!.Find(FigurePhotos.Bust(LynxCostume.Figure) with { Name = $"{Guid.NewGuid()}" });
        host.Interface.Album.TakeAll();
        host.Renderer.WarmUp();
        host.Interface.WarmUp();
        pictures.Flush();
        var kept = folder.GetFiles().Length;
        GC.Collect();

        var first = Milliseconds(() =>
        {
            stage.OpenSample(window);
            host.Window.Run(1);
        }) - stage.TimePlayed.TotalMilliseconds;
        var opening = Frames(OpeningFrames).Append(first).Max();
        host.Interface.Album.TakeAll();
        var steady = Frames(SteadyFrames).Order().ElementAt(SteadyFrames / 2);
        pictures.Flush();
        return new(window.Template.Name, opening, steady, folder.GetFiles().Length > kept);

        List<double> Frames(int count) => [.. Enumerable.Range(0, count).Select(_ => Milliseconds(() => host.Window.Run(1)))];
    }

    private static double Milliseconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Reading a pixel waits until everything is drawn.</summary>
    internal static unsafe void WaitForDrawing() => Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));

    private readonly record struct Result(string Name, double Opening, double Steady, bool TookPhotos);
}
