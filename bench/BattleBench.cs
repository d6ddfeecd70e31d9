using System.Diagnostics;
using Arena.Content.Enemies;
using Arena.Content.Heroes;
using Arena.Content.Units;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Waves;

namespace Arena.Bench;

/// <summary>Battles, played by a program.</summary>
public static class BattleBench
{
    private const int FirstFrame = 600, Frames = 3000;

    /// <summary>What a frame costs while each hero fights twelve enemies with all his skills.</summary>
    public static void Run()
    {
        // Whoever came first would be measured while the runtime is still optimising.
        foreach (var hero in HeroList.All) new PlayedBattle(level: 9, seed: 1, withAllSkills: hero).PlayToTheEnd(longest: 40);
        foreach (var hero in HeroList.All) Run(hero, $"battle.{hero.Figure.Name.ToLowerInvariant()}");
    }

    /// <summary>He is kept alive, and so are they: late in the campaign no single hit kills them.</summary>
    private static void Run(HeroDefinition hero, string name)
    {
        var battle = new PlayedBattle(level: 100, seed: 1, write: Crowd, withAllSkills: hero);
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        var times = new double[Frames];
        var garbage = new double[Frames];
        for (var frame = -FirstFrame; frame < Frames; frame++)
        {
            battle.Hero?.Health.Receive(1000);
            for (var i = 0; i < enemies.Count; i++) enemies[i].Unit.Health.Receive(1000);
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            battle.Step();
            if (frame < 0) continue;
            times[frame] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            garbage[frame] = GC.GetAllocatedBytesForCurrentThread() - bytes;
        }

        Array.Sort(times);
        Array.Sort(garbage);
        Figure.Print($"{name}.enemies", enemies.Count, "enemies", 12);
        Figure.Print($"{name}.frame.time", times[Frames / 2], "us", 1000);
        Figure.Print($"{name}.frame.garbage", garbage[Frames / 2], "B", 0);

        // Blows, skills and shots leave a little. At this rate the collector runs about once a minute.
        Figure.Print($"{name}.frame.mean-garbage", garbage.Average(), "B", 2000);
    }

    internal static LevelScheme Crowd(UnitPresets units)
    {
        EnemyDefinition[] kinds =
            [Thug.Second, Hood.First, Punk.First, Gunman.First, Acrobat.First, Brute.First, Lobber.First, Lobber.Second];
        return new()
        {
            AssetName = "a crowd",
            Phases =
            [
                new WavesPhaseConfig(new WaveConfig
                {
                    InstantSpawnOnPoints = true,
                    Units = [.. Enumerable.Range(0, 12).Select(i => new WaveUnitConfig
                    {
                        SpawnPoint = new("inside"), Preset = units.Of(kinds[i % kinds.Length]),
                    })],
                }),
            ],
        };
    }
}
