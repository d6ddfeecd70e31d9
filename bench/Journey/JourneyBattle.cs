/*
 * Records a battle frame by frame and prints figures from several such recordings. AgainstCrowd
 * and AgainstBoss set up the game and hand it to Play, which lets a robot fight until the battle's
 * states are left. Against a crowd, a parade of skills acts too, and the enemies are healed for a
 * while. Print and PrintCrowded work later on the finished recordings, and both rely on the last
 * frame being the one that opens the rewards or on the enemy count stored with each frame.
 */
using Arena.Bench.Playing;
using Arena.Content.Heroes;
using Arena.Game.App.States;

namespace Arena.Bench.Journey;

/// <summary>
/// The first battle of a run, with every frame drawn and the interface on. A hero uses each of his skills while he and the enemies are
/// kept alive, and then wins.
/// </summary>
internal static class JourneyBattle
{
    /// <summary>
    /// In frames, as are the limits below: the longest battle has 300 * 60 = 18,000.
    /// </summary>
    private const int Second = 60;
    private const int ShortestShow = 20 * Second, LongestShow = 90 * Second, LongestBattle = 300 * Second;

    /// <summary>The battle begins behind the fade.</summary>
    private const int CoveredFrames = 3;

    private const int BossLevel = 10;

    public static Recording AgainstCrowd(string hero)
    {
        using var run = new HostedGame(
            HostedGame.Repeatable with { Hero = hero, AllSkills = true, Level = BattleBench.CrowdLevel },
            edit: set => PlayedBattle.Play(set.Settings.LevelsGenerator.Levels, BattleBench.Crowd(set.Units)));
        return Play(run, showsAllSkills: true);
    }

    public static Recording AgainstBoss()
    {
        using var run = new HostedGame(HostedGame.Repeatable with { AllSkills = true, Level = BossLevel });
        return Play(run, showsAllSkills: false);
    }

    public static void Print(string name, IReadOnlyList<Recording> runs)
    {
        // The last frame opens the rewards.
        var battle = new Repetition(name, runs);
        // Runs may differ in length, so the shortest sets how many frames are compared. With 1800,
        // 1805 and 1810 frames it is 1799.
        var frames = runs.Min(run => run.Frames.Count) - 1;
        battle.PrintSlowest(name, frames, goal: 25);
        battle.PrintCollections(name, frames);
        Figure.Print($"{name}.rewards.opening", runs.Min(run => run.Frames[^1].Cost.Time), "ms", 33);
    }

    public static void PrintCrowded(string name, IReadOnlyList<Recording> runs)
    {
        Console.WriteLine($"  skills not used: {string.Join(", ", runs[0].UnusedSkills)}");
        Figure.Print($"{name}.skills.unused", runs[0].UnusedSkills.Count, "skills", 0);
        // Frames of all runs are pooled. Once an enemy has died the load is lower, so such frames
        // would flatter the median.
        var crowded = runs.SelectMany(run => run.Frames).Where(frame => frame.Enemies == BattleBench.CrowdSize).ToList();
        Console.WriteLine($"  the medians are those of {crowded.Count} frames with the whole crowd");
        Figure.Print($"{name}.frame.median", Median(crowded, cost => cost.Time), "ms", 10);
        Figure.Print($"{name}.frame.garbage", Median(crowded, cost => cost.Garbage), "B", 0);
    }

    /// <summary>The last frame opens the first reward screen.</summary>
    private static Recording Play(HostedGame run, bool showsAllSkills)
    {
        while (run.State is not GameLoopState) run.Step();
        var robot = new RobotPlayer(run.Game, attention: 0.4f);
        var parade = new SkillParade(run.Hero!, HeroList.Find(run.Hero!.Stats.Preset.AssetName)!, run.Enemies);
        var enemies = run.Enemies.ActiveEnemy;
        var frames = new List<RecordedFrame>(LongestBattle);
        // Counts from -3: the first three frames are played but not recorded, and frame 0 is the
        // first in the list.
        for (var frame = -CoveredFrames; run.State is GameLoopState or GameCompleteState; frame++)
        {
            if (frame == LongestBattle) throw new TimeoutException("The robot can't win this battle.");
            // Enemies are healed for at least 20 seconds, and up to 90 while a skill is unused. If
            // the last skill comes at second 12, healing goes on to 20; if it comes at 35, healing
            // ends at once.
            var isShowing = showsAllSkills && frame < (parade.Unused.Count == 0 ? ShortestShow : LongestShow);
            run.Hero!.Health.Receive(1000);
            if (isShowing) BattleBench.Heal(enemies);
            robot.Act();
            // The parade runs inside the step, so its time counts but its garbage doesn't. The
            // robot and the healing stay outside both.
            var cost = run.Step(before: showsAllSkills ? parade.Act : null);
            if (frame < 0) continue;
            var skill = run.Hero!.CombatManager.ActiveSkills.ActiveSkill?.Key;
            frames.Add(new(cost, run.Fingerprint(), skill ?? "no skill", enemies.Count));
        }

        return new(frames, showsAllSkills ? [.. parade.Unused.Select(skill => skill.Key)] : []);
    }

    /// <summary>
    /// For an even count this is the upper of the two middle values: of four frames, the third. An
    /// empty list throws.
    /// </summary>
    private static double Median(List<RecordedFrame> frames, Func<FrameCost, double> figure) =>
        frames.Select(frame => figure(frame.Cost)).Order().ElementAt(frames.Count / 2);
}
