/*
 * Plays one MonkeyGame per seed in parallel, counts the games that end with a complaint and
 * gathers what all of them reached.
 */
namespace Arena.Bench.Playing;

/// <summary>Whole games in a monkey's paws. MONKEY_SEEDS=17-17 repeats one of them.</summary>
public static class MonkeyBench
{
    public static void Run()
    {
        // A single number such as 17 works too, since the first and last items are then the same.
        var seeds = (Environment.GetEnvironmentVariable("MONKEY_SEEDS") ?? "1-200").Split('-').Select(int.Parse).ToArray();
        var reached = new HashSet<string>();
        var failed = 0;
        Parallel.For(seeds[0], seeds[^1] + 1, new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, seed =>
        {
            var game = new MonkeyGame(seed);
            var complaints = game.Play();
            // A HashSet can't take changes from several threads at once, so they take turns.
            lock (reached) reached.UnionWith(game.Reached);
            if (complaints is not [var complaint, ..]) return;
            Interlocked.Increment(ref failed);
            Console.Error.WriteLine($"Seed {seed}: {complaint}");
        });
        Console.Error.WriteLine($"The monkey has clicked: {string.Join(", ", reached.Order())}.");
        Figure.Print("monkey.failed-games", failed, "games", 0);
    }
}
