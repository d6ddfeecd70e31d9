using System.Diagnostics;
using Arena.Engine;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Figures;
using Arena.Engine.Logging;
using Arena.Engine.Physics;

namespace Arena.Bench;

/// <summary>Whole frames of a battle in a window of 1280 x 720, with everything that moves in it.</summary>
internal static class DrawingBench
{
    private const int WarmUp = 600;
    private const int Frames = 600;

    public static void Run()
    {
        var world = new World(new() { Layers = ArenaLayers.CreateTable(), Logger = new MemoryLogger(), Seed = 1 });
        using var window = new GameWindow(world, new() { HasVerticalSync = false, FrameRate = 0 });
        var wardrobe = new Wardrobe(world.Logger);
        var battle = new Battle(world, wardrobe);
        window.Layers.Add(WorldRenderer.Create(world, wardrobe).Draw);

        Play(window, battle, WarmUp);
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var times = Play(window, battle, Frames);
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        Figure.Print("drawing.frame.median", times[Frames / 2], "ms", 16.7);
        Figure.Print("drawing.frame.slowest of a hundred", times[Frames * 99 / 100], "ms", 20);
        Figure.Print("drawing.frame.garbage", garbage / (double)Frames, "B", 0);
    }

    private static double[] Play(GameWindow window, Battle battle, int frames)
    {
        var times = new double[frames];
        for (var frame = 0; frame < frames; frame++)
        {
            if (frame % 5 == 0) battle.Stir();
            var start = Stopwatch.GetTimestamp();
            window.Run(1);
            times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        return times;
    }
}
