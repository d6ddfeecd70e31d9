using System.Diagnostics;
using Arena.Engine.Storage;

namespace Arena.Bench.Saving;

/// <summary>What the main thread pays for frames that write a hundred preferences each, beside a large saved game.</summary>
public static class StoreBench
{
    private const int Frames = 100;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("arena-bench-");
        using (var store = new FileStore(Path.Combine(folder.FullName, "preferences.json"), new ConsoleLogger()))
        {
            store.SetText("GameState", new string('x', 200_000));
            var keys = Enumerable.Range(0, 100).Select(number => $"Key{number}").ToArray();
            for (var frame = 0; frame < 500; frame++) Write(store, keys, -frame);

            var times = new double[Frames];
            for (var frame = 0; frame < Frames; frame++)
            {
                // The disk works on while the rest of the frame passes.
                Thread.Sleep(8);
                var start = Stopwatch.GetTimestamp();
                Write(store, keys, frame);
                times[frame] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            }

            Array.Sort(times);
            Figure.Print("store.hundredWrites.time", times[Frames / 2], "us", goal: 200);
            Figure.Print("store.hundredWrites.slowest", times[^1], "us", goal: 1000);
        }

        folder.Delete(recursive: true);
    }

    private static void Write(FileStore store, string[] keys, int value)
    {
        foreach (var key in keys) store.SetInt(key, value);
    }
}
