using System.Diagnostics;
using Arena.Engine.Desktop;
using Arena.Engine.Desktop.Window;

namespace Arena.Bench.Drawing;

/// <summary>Whole frames of a battle in a window of 1280 x 720, with everything that moves in it.</summary>
internal static class DrawingBench
{
    private const int Frames = 600;

    public static void Run()
    {
        ProcessMemory.KeepSmall();
        var world = new World(new() { Layers = ArenaLayers.CreateTable(), Logger = new MemoryLogger(), Seed = 1 });
        using var host = new DesktopHost(world, HostSettings.Unpaced());
        var (window, battle) = (host.Window, new Battle(world, host.Wardrobe));

        var times = new double[Frames];
        Play(window, battle, times);
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var work = Environment.CpuUsage.TotalTime;
        Play(window, battle, times);
        work = Environment.CpuUsage.TotalTime - work;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        Figure.Print("drawing.frame.median", times[Frames / 2], "ms", 9.5);
        Figure.Print("drawing.frame.slowest-of-a-hundred", times[Frames * 99 / 100], "ms", 20);
        Figure.Print("drawing.frame.garbage", garbage / (double)Frames, "B", 0);

        // Of all processors together. It hardly moves when others are busy, while the times above then grow.
        // The goal is what four processors can do in a frame.
        Figure.Print("drawing.frame.work", work.TotalMilliseconds / Frames, "ms", 4 * 1000 / 60.0);
    }

    private static void Play(GameWindow window, Battle battle, double[] times)
    {
        for (var frame = 0; frame < times.Length; frame++)
        {
            if (frame % 5 == 0) battle.Stir();
            var start = Stopwatch.GetTimestamp();
            window.Run(1);
            times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
