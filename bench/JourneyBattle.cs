/*
 * Plays a single battle in a HostedGame and prints figures from the cost of its frames. Both entry
 * points hand their run to Play, which waits for the battle, lets a RobotPlayer fight it and
 * returns the recorded frames together with the SkillParade. The order of that list matters, as
 * PrintSlowest judges its last frame apart from the others.
 */
using Arena.Content.Heroes;
using Arena.Game.App.States;
using Arena.Game.Levels.Enemies;

namespace Arena.Bench;

/// <summary>
/// The first battle of a run, with every frame drawn and the interface on. A hero uses each of his skills while he and the enemies are
/// kept alive, and then wins.
/// </summary>
internal static class JourneyBattle
{
    private const int Second = 60;
    /// <summary>
    /// In frames: the show ends between 1200 and 5400, and a battle that gets to 18000 is given up.
    /// </summary>
    private const int ShortestShow = 20 * Second, LongestShow = 90 * Second, LongestBattle = 300 * Second;

    /// <summary>The battle begins behind the fade.</summary>
    private const int CoveredFrames = 3;

    private const int BossLevel = 10;

    public static void AgainstCrowd(string hero)
    {
        using var run = new HostedGame(
            new() { Hero = hero, AllSkills = true, Level = BattleBench.CrowdLevel },
            edit: set => PlayedBattle.Play(set.Settings.LevelsGenerator.Levels, BattleBench.Crowd(set.Units)));
        var (frames, parade) = Play(run, showsAllSkills: true);
        var (name, crowded) = ($"journey.{hero.ToLowerInvariant()}", frames.FindAll(frame => frame.Enemies == BattleBench.CrowdSize));
        Console.WriteLine(
            $"  {hero} used {parade.UsedCount} skills; not used: {string.Join(", ", parade.Unused.Select(skill => skill.Key))}");
        Figure.Print($"{name}.skills.unused", parade.Unused.Count, "skills", 0);
        PrintSlowest(name, frames);
        Console.WriteLine($"  the medians are those of {crowded.Count} frames with the whole crowd");
        Figure.Print($"{name}.frame.median", Median(crowded, cost => cost.Time), "ms", 16.7);
        Figure.Print($"{name}.frame.garbage", Median(crowded, cost => cost.Garbage), "B", 0);
    }

    public static void AgainstBoss()
    {
        using var run = new HostedGame(new() { AllSkills = true, Level = BossLevel });
        PrintSlowest("journey.boss", Play(run, showsAllSkills: false).Frames);
    }

    /// <summary>The last frame opens the first reward screen.</summary>
    private static (List<Frame> Frames, SkillParade Parade) Play(HostedGame run, bool showsAllSkills)
    {
        while (run.State is not GameLoopState && run.Host.Window.RunFrame())
        {
        }

        var robot = new RobotPlayer(run.Game, attention: 0.4f);
        var provider = run.Game.Container.Resolve<IActiveEnemyProvider>();
        var parade = new SkillParade(run.Hero!, HeroList.Find(run.Hero!.Stats.Preset.AssetName)!, provider);
        var enemies = provider.ActiveEnemy;
        var frames = new List<Frame>(LongestBattle);
        // Counting starts at -3, so frame 0 is the first one recorded. The state is checked after
        // a frame was added, so the step that leaves the battle is still in the list, as its last.
        for (var frame = -CoveredFrames; run.State is GameLoopState or GameCompleteState; frame++)
        {
            if (frame == LongestBattle) throw new TimeoutException("The robot can't win this battle.");
            // If the last skill is used at frame 3000, the limit drops from 5400 to 1200 and the
            // show ends at once. From then on the enemies are no longer healed and can be beaten.
            var isShowing = showsAllSkills && frame < (parade.Unused.Count == 0 ? ShortestShow : LongestShow);
            // Unlike the enemies, the hero is healed up to the end, and against the boss too.
            run.Hero!.Health.Receive(1000);
            if (isShowing) BattleBench.Heal(enemies);
            robot.Act();
            var cost = run.Step(before: showsAllSkills ? parade.Act : null);
            if (frame >= 0) frames.Add(new(cost, enemies.Count, run.Hero!.CombatManager.ActiveSkills.ActiveSkill?.Key));
        }

        return (frames, parade);
    }

    private static void PrintSlowest(string name, List<Frame> frames)
    {
        // Index comes before SkipLast, so the number is the place in the whole list.
        var (number, slowest) = frames.Index().SkipLast(1).MaxBy(frame => frame.Item.Cost.Time);
        Console.WriteLine($"  frame {number} of {frames.Count}, in {slowest.Skill ?? "no skill"}, took {slowest.Cost}");
        Figure.Print($"{name}.frame.slowest", slowest.Cost.Time, "ms", 33);
        Figure.Print($"{name}.rewards.opening", frames[^1].Cost.Time, "ms", 50);
    }

    /// <summary>
    /// Takes the upper middle without averaging: of 4 sorted values, the third. ElementAt throws on
    /// an empty list, so some frame must have had the whole crowd.
    /// </summary>
    private static double Median(List<Frame> frames, Func<FrameCost, double> figure) =>
        frames.Select(frame => figure(frame.Cost)).Order().ElementAt(frames.Count / 2);

    private readonly record struct Frame(FrameCost Cost, int Enemies, string? Skill);
}
