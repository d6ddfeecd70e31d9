using Arena.Game.App.States;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units.Signals;

namespace Arena.Bench;

/// <summary>
/// The first battle of a run: a hero with all his skills against twelve enemies, all kept alive. Every frame is drawn, with the interface.
/// </summary>
internal static class JourneyBattle
{
    private const int Frames = 45 * 60;

    /// <summary>The battle begins behind the fade.</summary>
    private const int CoveredFrames = 3;

    public static void Run(string hero)
    {
        using var run = new HostedGame(new() { Hero = hero, AllSkills = true, Level = 20 });
        PlayedBattle.Play(run.Game.Set.Settings.LevelsGenerator.Levels, BattleBench.Crowd(run.Game.Set.Units));
        while (run.State is not GameLoopState && run.Host.Window.RunFrame())
        {
        }

        var robot = new RobotPlayer(run.Game, attention: 0.4f);
        var enemies = run.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        var used = new HashSet<string>();
        run.Hero!.Events.Subscribe<SkillStartSignal>(signal => used.Add(signal.Skill.Id));
        var frames = new List<FrameCost>(Frames);
        for (var frame = -CoveredFrames; frame < Frames; frame++)
        {
            run.Hero!.Health.Receive(1000);
            for (var i = 0; i < enemies.Count; i++) enemies[i].Unit.Health.Receive(1000);
            robot.Act();
            var cost = run.Step();
            if (frame >= 0) frames.Add(cost);
        }

        var (name, slowest) = ($"journey.{hero.ToLowerInvariant()}.frame", frames.MaxBy(frame => frame.Time));
        Console.WriteLine($"  {hero} used {used.Count} skills; frame {frames.IndexOf(slowest)} took {slowest}");
        Figure.Print($"{name}.slowest", slowest.Time, "ms", 33);
        Figure.Print($"{name}.median", frames.Select(frame => frame.Time).Order().ElementAt(Frames / 2), "ms", 16.7);
        Figure.Print($"{name}.garbage", frames.Select(frame => frame.Garbage).Order().ElementAt(Frames / 2), "B", 0);
    }
}
