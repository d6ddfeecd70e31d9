using System.Diagnostics;
using Arena.Content;
using Arena.Content.Cast;
using Arena.Content.Interface;
using Arena.Engine.Desktop;
using Arena.Engine.Drawing;
using Arena.Game.UI;
using Arena.Game.UI.Binding.Windows;
using Arena.Game.UI.Windows.Loading;
using Raylib_cs;

namespace Arena.Bench;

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
        // Photos are kept on the disk as in the program; only the first run after a build has to take them.
        var pictures = new PaintedPictures(Path.Combine(Path.GetTempPath(), "arena-bench-pictures"), new ConsoleLogger());
        var windows = new GameSet(typeof(WindowsBench).Assembly).Content.Interface.Windows;
        var results = windows.Select(window => Measure(window, pictures)).ToList();
        foreach (var (name, opening, steady) in results)
            Console.WriteLine($"  {name,-28} opens {opening,6:0.0} ms, then {steady,5:0.0} ms");
        var (slowestOpening, slowestSteady) = (results.MaxBy(result => result.Opening), results.MaxBy(result => result.Steady));
        Figure.Print($"interface.windows.opening.{slowestOpening.Name}", slowestOpening.Opening, "ms", 50);
        Figure.Print($"interface.windows.steady.{slowestSteady.Name}", slowestSteady.Steady, "ms", 1000 / 60.0);
    }

    private static (string Name, double Opening, double Steady) Measure(AuthoredView window, PaintedPictures pictures)
    {
        var world = ArenaGame.CreateWorld(seed: 1, new MemoryLogger());
        using var host = new DesktopHost(
            world, HostSettings.Unpaced() with { Fonts = Fonts.Sources, Pictures = pictures, PaintsAhead = true });
        host.Window.Layers.Add(WaitForDrawing);
        var stage = new WindowStage(world, new(typeof(WindowsBench).Assembly));

        // What the loading screen hides in the program.
        var loading = stage.Model<LoadingPopupViewModel>();
        loading.Show.Execute(null);
        host.Wardrobe.Prepare(Roster.Heroes).Wait();
        while (!stage.Resolve<WindowWarmUp>().IsDone) host.Window.Run(1);
        host.Interface!.Album!.TakeAll();
        loading.Hide.Execute(null);
        GC.Collect();

        var first = Milliseconds(() =>
        {
            stage.OpenSample(window);
            host.Window.Run(1);
        }) - stage.TimePlayed.TotalMilliseconds;
        var opening = Frames(OpeningFrames).Append(first).Max();
        return (window.Template.Name, opening, Frames(SteadyFrames).Order().ElementAt(SteadyFrames / 2));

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
}
