using Arena.Content;
using Arena.Content.Heroes;
using Arena.Content.Levels;
using Arena.Engine.Storage;

namespace Arena.Bench.Playing;

/// <summary>
/// The campaign as a <see cref="FreePlayer"/> of middling skill meets it, with each hero from the level at which he joins.
/// BALANCE_BATTLES=10 plays fewer battles for each figure.
/// </summary>
public static class BalanceBench
{
    private const int FirstLateLevel = 21;

    /// <summary>From here on attention has to pay.</summary>
    private const int FirstDemandingLevel = 15;

    /// <summary>From here on no single level may be a wall for a hero who can be there.</summary>
    private const int FirstLevelToLookAt = 11;

    private const int BattlesOfSecondLook = 10;

    /// <summary>How far the percentage won can be off after so few battles.</summary>
    private const double Uncertainty = 12;

    /// <summary>Percent of the battles that somebody should win, at least or at most.</summary>
    private const double OfFirstTwoLevels = 60, OfHardestLevel = 30, OfBosses = 50;

    private const double WithoutThinking = 50, WithOrdinaryAttention = 70, WithCloseAttention = 92;

    /// <summary>Share of the hits that each of them sees coming.</summary>
    private const float OrdinaryAttention = 0.4f, CloseAttention = 0.8f;

    /// <summary>The last one is there for the hero who joins last.</summary>
    private static readonly (int First, int Last, int PercentWon)[] Bands =
        [(1, 3, 100), (4, 10, 80), (11, 20, 50), (21, 40, 50), (41, 60, 50)];

    private static readonly int Battles = int.Parse(Environment.GetEnvironmentVariable("BALANCE_BATTLES") ?? "40");

    public static void Run()
    {
        PrintPurchases();
        var all = new List<BattleOutcome>(PrintFirstSteps());
        var lowest = 100.0;
        foreach (var hero in HeroList.All)
        {
            var name = $"balance.{hero.Figure.Name.ToLowerInvariant()}";
            var joins = JoinsAt(hero);
            if (joins > 1)
            {
                var firstTwo = PlayUntilSure(hero, [joins, joins + 1], Battles, OfFirstTwoLevels);
                Figure.Print($"{name}.first-two-levels.won.at-least", PercentWon(firstTwo), "%", OfFirstTwoLevels);
                all.AddRange(firstTwo);
            }

            var campaign = new List<BattleOutcome>();
            foreach (var (first, last, percentWon) in Bands.Where(band => band.Last >= joins))
            {
                var outcomes = Play(hero, Levels(Math.Max(first, joins), last), Battles);
                var lengths = outcomes.Where(outcome => outcome.IsWon).Select(outcome => outcome.Seconds).DefaultIfEmpty().Order().ToList();
                Figure.Print($"{name}.{first}-{last}.won.at-least", PercentWon(outcomes), "%", percentWon);
                Figure.Print($"{name}.{first}-{last}.median-length.at-least", lengths[lengths.Count / 2], "s", 40);
                Figure.Print($"{name}.{first}-{last}.longest", lengths[^1], "s", 120);
                campaign.AddRange(outcomes);
            }

            var secondLook = LookAgain(hero, campaign);
            lowest = secondLook.GroupBy(outcome => outcome.Level).Select(level => PercentWon([.. level])).Append(lowest).Min();

            var late = Levels(Math.Max(FirstLateLevel, joins), Bands[^1].Last);
            var bosses = PlayUntilSure(hero, [.. late.Where(LevelOrder.HasBoss)], Battles / 2, OfBosses);
            var attacksOnly = Play(hero, late, Battles / 2, RobotHabit.OnlyBlows);
            Figure.Print($"{name}.late.bosses-won.at-least", PercentWon(bosses), "%", OfBosses);
            Figure.Print($"{name}.late.won-by-attack-button", PercentWon(attacksOnly), "%", 0);
            all.AddRange([.. campaign, .. secondLook, .. bosses, .. attacksOnly, .. PrintWorthOfAttention(hero, name)]);
        }

        Figure.Print("balance.hardest-level-of-a-hero.won.at-least", lowest, "%", OfHardestLevel);
        PrintFaults([.. all]);
    }

    /// <summary>Whoever knows one button only, and presses it twice a second, still wins the first level.</summary>
    private static BattleOutcome[] PrintFirstSteps()
    {
        var outcomes = new BattleOutcome[Battles];
        Parallel.For(0, Battles, seed => outcomes[seed] = BattleOutcome.Play(HeroList.All[0], level: 1, seed, battle =>
        {
            battle.Player.Habit = RobotHabit.OnlyBlows;
            battle.Player.SecondsBetweenBlows = 0.5f;
        }));
        Figure.Print("balance.first-steps.won.at-least", PercentWon(outcomes), "%", 90);
        return outcomes;
    }

    /// <summary>
    /// The average of many levels hides the one that a hero can't win. So where he has lost his few battles, he plays some more.
    /// </summary>
    private static BattleOutcome[] LookAgain(HeroDefinition hero, IEnumerable<BattleOutcome> campaign)
    {
        var lost = campaign.GroupBy(outcome => outcome.Level)
            .Where(level => level.Key >= FirstLevelToLookAt && !level.Any(outcome => outcome.IsWon)).Select(level => level.Key);
        BattleOutcome[] again = [.. lost.SelectMany(level => PlayUntilSure(hero, [level], BattlesOfSecondLook, OfHardestLevel))];
        foreach (var level in again.GroupBy(outcome => outcome.Level))
            Console.Error.WriteLine($"{hero.Figure.Name} wins {PercentWon([.. level]):0} % of level {level.Key}.");
        return again;
    }

    /// <summary>Whoever presses all buttons without looking loses more often than not; whoever looks closely hardly ever does.</summary>
    private static List<BattleOutcome> PrintWorthOfAttention(HeroDefinition hero, string name)
    {
        var levels = Levels(Math.Max(FirstDemandingLevel, JoinsAt(hero)), Bands[^1].Last);
        var all = new List<BattleOutcome>();
        foreach (var steps in (RobotSteps[])[RobotSteps.ComesNear, RobotSteps.DodgesAside, RobotSteps.DodgesBack])
        {
            var ways = RobotHabit.Hammering(steps).Select(habit => PlayUntilSure(hero, levels, Battles, WithoutThinking, habit)).ToList();
            Figure.Print($"{name}.hammering.{steps.ToString().ToLowerInvariant()}.won", ways.Max(PercentWon), "%", WithoutThinking);
            all.AddRange(ways.SelectMany(outcomes => outcomes));
        }

        var ordinary = PlayUntilSure(hero, levels, 2 * Battles, WithOrdinaryAttention);
        var attentive = PlayUntilSure(hero, levels, 2 * Battles, WithCloseAttention, attention: CloseAttention);
        Figure.Print($"{name}.ordinary.won.at-least", PercentWon(ordinary), "%", WithOrdinaryAttention);
        Figure.Print($"{name}.ordinary.won", PercentWon(ordinary), "%", 85);
        Figure.Print($"{name}.attentive.won.at-least", PercentWon(attentive), "%", WithCloseAttention);
        PrintUltimates(ordinary, name);
        return [.. all, .. ordinary, .. attentive, .. PrintBestHabit(hero, levels, name)];
    }

    /// <summary>An ultimate is something to look forward to: neither routine nor a rumour.</summary>
    private static void PrintUltimates(BattleOutcome[] outcomes, string name)
    {
        var levelOfFirst = outcomes.Where(outcome => outcome.Ultimates > 0).Select(outcome => outcome.Level).DefaultIfEmpty().Min();
        var since = outcomes.Where(outcome => outcome.Level >= levelOfFirst).ToList();
        var seconds = since.Sum(outcome => outcome.Seconds) / since.Sum(outcome => outcome.Ultimates);
        Figure.Print($"{name}.from-ultimate-to-ultimate.at-least", seconds, "s", 25);
        Figure.Print($"{name}.from-ultimate-to-ultimate", seconds, "s", 45);
    }

    /// <summary>
    /// Nobody may win most battles without thinking. Each habit plays until it has lost two more than it won, which is soon; the one
    /// that does best, or lasts longest, then shows with new battles how good it is.
    /// </summary>
    private static List<BattleOutcome> PrintBestHabit(HeroDefinition hero, int[] levels, string name)
    {
        const int longestTry = 24;
        var tries = RobotHabit.All.AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism)
            .Select(habit => (Habit: habit, Outcomes: Try(habit))).ToList();
        var best = tries.MaxBy(each => (Lead(each.Outcomes), each.Outcomes.Count)).Habit;
        var proof = PlayUntilSure(hero, levels, Battles, WithoutThinking, best);
        Console.Error.WriteLine($"{hero.Id} wins most without thinking by: {best}");
        Figure.Print($"{name}.best-habit.won", PercentWon(proof), "%", WithoutThinking);

        // Whoever runs away with a button that does nothing never comes to an end, and that is no fault.
        return [.. tries.SelectMany(each => each.Outcomes).Concat(proof).Where(outcome => outcome.HasEnded)];

        List<BattleOutcome> Try(RobotHabit habit)
        {
            var outcomes = new List<BattleOutcome>();
            while (Lead(outcomes) > -2 && outcomes.Count < longestTry)
            {
                var level = levels[(outcomes.Count * 5 + 2) % longestTry * levels.Length / longestTry];
                outcomes.Add(PlayOne(hero, level, seed: outcomes.Count + 1000, habit));
            }

            return outcomes;
        }

        static int Lead(List<BattleOutcome> outcomes) => outcomes.Sum(outcome => outcome.IsWon ? 1 : -1);
    }

    /// <summary>The first bodies in the air are named: <see cref="BattleOutcome.Play"/> repeats their battles.</summary>
    private static void PrintFaults(BattleOutcome[] all)
    {
        var hanging = all.SelectMany(outcome => outcome.Hanging).ToList();
        foreach (var found in hanging.Take(10)) Console.Error.WriteLine($"Hangs in the air: {found}");
        Figure.Print("balance.bodies-on-air", hanging.Count, "times", 0);
        Figure.Print("balance.never-ended", all.Count(outcome => !outcome.HasEnded), "battles", 0);
        Figure.Print("balance.errors", all.Sum(outcome => outcome.Errors), "errors", 0);
    }

    /// <summary>For a player who takes up each new hero, up to level 20.</summary>
    private static void PrintPurchases()
    {
        var game = new ArenaGame(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new MemoryStore(), new(typeof(BalanceBench).Assembly));
        game.Open();
        var player = new FreePlayer(game, HeroList.All[^1]);
        player.AdvanceTo(FirstLateLevel);
        int[] levels = [0, .. player.Purchases, FirstLateLevel];
        Figure.Print("balance.longest-wait-for-a-skill", levels.Zip(levels.Skip(1), (last, next) => next - last).Max(), "levels", 2);
    }

    private static int JoinsAt(HeroDefinition hero) => hero.Growth.PartsUntil + 1;

    private static int[] Levels(int first, int last) => [.. Enumerable.Range(first, last - first + 1)];

    /// <summary>The battles are spread evenly over the levels.</summary>
    private static BattleOutcome[] Play(
        HeroDefinition hero, int[] levels, int battles, RobotHabit? habit = null, float attention = OrdinaryAttention)
    {
        var outcomes = new BattleOutcome[battles];
        Parallel.For(0, battles, new() { MaxDegreeOfParallelism = Environment.ProcessorCount },
            i => outcomes[i] = PlayOne(hero, levels[((i + 1) * levels.Length - 1) / battles], seed: i, habit, attention));
        return outcomes;
    }

    /// <summary>Forty battles can't tell 45 % from 55. So whoever comes near the goal, on either side, plays three times as many.</summary>
    private static BattleOutcome[] PlayUntilSure(
        HeroDefinition hero, int[] levels, int battles, double goal, RobotHabit? habit = null, float attention = OrdinaryAttention)
    {
        var outcomes = Play(hero, levels, battles, habit, attention);
        return Math.Abs(PercentWon(outcomes) - goal) > Uncertainty ? outcomes : Play(hero, levels, 3 * battles, habit, attention);
    }

    private static BattleOutcome PlayOne(
        HeroDefinition hero, int level, int seed, RobotHabit? habit = null, float attention = OrdinaryAttention) =>
        BattleOutcome.Play(hero, level, seed, battle => (battle.Player.Habit, battle.Player.Attention) = (habit, attention));

    private static double PercentWon(BattleOutcome[] outcomes) => 100.0 * outcomes.Count(outcome => outcome.IsWon) / outcomes.Length;
}
