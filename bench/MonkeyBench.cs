/*
 * Plays one MonkeyGame per seed in parallel and counts those that return a complaint, printing
 * only the first of each.
 */
namespace Arena.Bench;

/// <summary>Whole games in a monkey's paws. MONKEY_SEEDS=17-17 repeats one of them.</summary>
public static class MonkeyBench
{
    public static void Run()
    {
        // Both ends are included, and a single number such as 17 serves as both.
        var seeds = (Environment.GetEnvironmentVariable("MONKEY_SEEDS") ?? "1-200").Split('-').Select(int.Parse).ToArray();
        var failed = 0;
        Parallel.For(seeds[0], seeds[^1] + 1, new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, seed =>
        {
            if (new MonkeyGame(seed).Play() is not [var complaint, ..]) return;
            Interlocked.Increment(ref failed);
            Console.Error.WriteLine($"Seed {seed}: {complaint}");
        });
        Figure.Print("monkey.failed-games", failed, "games", 0);
    }
}
