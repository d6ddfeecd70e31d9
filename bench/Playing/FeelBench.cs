/*
 * Scores how the controls feel, first by timing single moves through ReactionTimes, then by
 * letting each hero play a set of seeded battles in parallel. Run pools the battles of all heroes
 * and adds up what their control, press and aim watches recorded, so the percentages weigh single
 * events, not battles. Figures go out through Figure.Print with a goal beside them. With
 * FEEL_DETAILS set, the cases behind the figures go to standard error.
 */
using Arena.Content;
using Arena.Content.Heroes;

namespace Arena.Bench.Playing;

/// <summary>
/// Whether a hero does what his player wants: in battles of a <see cref="FreePlayer"/> who presses his buttons whenever he likes, and in
/// single moves on the training ground. FEEL_BATTLES=10 plays fewer battles with each hero, FEEL_DETAILS=1 lists what lies behind the
/// figures.
/// </summary>
public static class FeelBench
{
    private const int LastLevel = 60;

    /// <summary>
    /// Read once for the whole run; text that isn't a whole number stops the bench.
    /// </summary>
    private static readonly int Battles = int.Parse(Environment.GetEnvironmentVariable("FEEL_BATTLES") ?? "50");
    /// <summary>
    /// Any value switches the details on, even 0.
    /// </summary>
    private static readonly bool HasDetails = Environment.GetEnvironmentVariable("FEEL_DETAILS") is not null;

    public static void Run()
    {
        PrintSingleMoves();
        var battles = HeroList.All.SelectMany(Play).ToList();
        Figure.Print("feel.longest-without-control", battles.Max(battle => battle.Control.LongestWithoutControl), "s", 3);
        var (hits, presses) = (battles.Sum(battle => battle.Control.Hits), battles.Sum(battle => battle.Presses.Count));
        Figure.Print("feel.hits-on-helpless", 100.0 * battles.Sum(battle => battle.Control.HitsOnHelpless) / hits, "%", 15);
        Figure.Print("feel.presses-without-effect", 100.0 * battles.Sum(battle => battle.Presses.WithoutEffect.Count) / presses, "%", 1);
        // The details below look up each missed skill in this dictionary, so a skill that missed
        // must also be among the uses.
        var uses = battles.SelectMany(battle => battle.Aim.Uses).CountBy(skill => skill).ToDictionary();
        var misses = battles.SelectMany(battle => battle.Aim.Misses).CountBy(skill => skill).ToList();
        Figure.Print("feel.skills-that-hit-nobody", 100.0 * misses.Sum(skill => skill.Value) / uses.Values.Sum(), "%", 2);
        PrintDetails(battles);
        if (HasDetails)
            Tell("Skills that hit nobody", misses.OrderByDescending(skill => skill.Value)
                .Select(skill => $"{skill.Value} of {uses[skill.Key]} x {skill.Key}"));
    }

    private static void PrintSingleMoves()
    {
        // The slowest hero sets each figure. ReactionTimes stops counting after 300 frames, so a
        // move that never ends gives a large figure, such as 5 s in the acid, instead of hanging
        // the bench.
        Figure.Print("feel.turn-about", HeroList.All.Max(ReactionTimes.TurnAbout), "frames", 10);
        Figure.Print("feel.stop", HeroList.All.Max(ReactionTimes.Stop), "frames", 8);
        Figure.Print("feel.press-to-first-hit", HeroList.All.Max(ReactionTimes.FirstHit), "frames", 17);
        Figure.Print("feel.out-of-acid", HeroList.All.Max(ReactionTimes.LeaveAcid), "s", 1.2);

        // The hero may enjoy a finisher or an ultimate a little longer.
        var pauses = HeroList.All.SelectMany(hero => hero.Skills)
            .Where(skill => skill.Buttons.Any(button => button.Family is Controls.Gadget or Controls.Power))
            .Select(skill => (skill.Id, Seconds: ReactionTimes.NextBlow(skill))).OrderByDescending(pause => pause.Seconds).ToList();
        // The longest pause comes first, so the worst skill is the one printed.
        Figure.Print("feel.skill-to-next-blow", pauses[0].Seconds, "s", 0.6);
        if (HasDetails) Tell("Seconds from the last hit to the next blow", pauses.Select(pause => $"{pause.Id} {pause.Seconds:0.00}"));
    }

    /// <summary>Spread evenly over the levels that the hero may see.</summary>
    private static FeltBattle[] Play(HeroDefinition hero)
    {
        var (first, battles) = (hero.Growth.PartsUntil + 1, new FeltBattle[Battles]);
        // Integer division spreads the levels: were first 11, 50 battles would take levels 11 to
        // 60 once each, and 10 battles 11, 16 and so on up to 56. Each battle fills its own slot,
        // so no lock is needed and the order doesn't depend on which thread finishes first.
        Parallel.For(0, Battles, new() { MaxDegreeOfParallelism = Environment.ProcessorCount },
            i => battles[i] = FeltBattle.Play(hero, first + i * (LastLevel + 1 - first) / Battles, seed: i));
        return battles;
    }

    private static void PrintDetails(List<FeltBattle> battles)
    {
        if (!HasDetails) return;
        Tell("Won", HeroList.All.Select(hero => $"{hero.Id} {battles.Count(battle => battle.Hero == hero && battle.IsWon)} of {Battles}"));
        Tell("Longest without control", battles.OrderByDescending(battle => battle.Control.LongestWithoutControl).Take(10)
            .Select(battle => $"{battle.Control.LongestWithoutControl:0.0} s in {battle}"));
        Tell("Presses without effect", battles.SelectMany(battle => battle.Presses.WithoutEffect).CountBy(press => press)
            .OrderByDescending(press => press.Value).Select(press => $"{press.Value} x {press.Key}"));
    }

    private static void Tell(string title, IEnumerable<string> lines) =>
        Console.Error.WriteLine($"{title}:{string.Concat(lines.Select(line => $"\n    {line}"))}");
}
