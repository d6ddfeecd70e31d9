using System.Diagnostics;

namespace Arena.Bench;

/// <summary>Measures and prints, in lines that can be compared from run to run: figure NAME VALUE UNIT goal VALUE.</summary>
public static class Figure
{
    private const int Samples = 201;
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1.5);
    private static readonly TimeSpan ShortestSample = TimeSpan.FromMicroseconds(100);

    /// <summary>Median time of one call in microseconds, and the bytes it leaves to the garbage collector.</summary>
    public static void Measure(string name, Action action, double goalMicroseconds, double goalBytes = 0)
    {
        var calls = CallsPerSample(action);
        var times = new double[Samples];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var sample = 0; sample < Samples; sample++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var call = 0; call < calls; call++) action();
            times[sample] = Stopwatch.GetElapsedTime(start).TotalMicroseconds / calls;
        }

        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        Print($"{name}.time", times[Samples / 2], "us", goalMicroseconds);
        Print($"{name}.garbage", (double)garbage / (Samples * calls), "B", goalBytes);
    }

    public static void Print(string name, double value, string unit, double goal) =>
        Console.WriteLine(FormattableString.Invariant($"figure {name.Replace(' ', '-')} {value:0.###} {unit} goal {goal:0.###}"));

    /// <summary>Warms up until the compiler has done its best, then takes enough calls for the clock to tell them apart.</summary>
    private static int CallsPerSample(Action action)
    {
        var calls = 0;
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < WarmUp || calls < 60)
        {
            action();
            calls++;
        }

        return Math.Max(1, (int)(calls * (ShortestSample / Stopwatch.GetElapsedTime(start))));
    }
}
