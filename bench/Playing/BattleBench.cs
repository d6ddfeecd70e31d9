using System.Diagnostics;
using Arena.Content.Enemies;
using Arena.Content.Heroes;
using Arena.Content.Units;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Waves;
using Arena.Game.Units;

namespace Arena.Bench.Playing;

/// <summary>Battles, played by a program.</summary>
public static class BattleBench
{
    internal const int CrowdSize = 12;

    /// <summary>Late in the campaign no single hit kills.</summary>
    internal const int CrowdLevel = 100;

    /// <summary>Blows, skills and shots leave a little. At this many bytes a frame the collector runs about once a minute.</summary>
    internal const int MeanGarbage = 2000;

    private const int FirstFrame = 300, Frames = 3000, MostBattles = 20;

    /// <summary>What a frame costs while each hero fights twelve enemies with all his skills.</summary>
    public static void Run()
    {
        // Whoever came first would be measured while the runtime is still optimising.
        foreach (var hero in HeroList.All) new PlayedBattle(level: 9, seed: 1, withAllSkills: hero).PlayToTheEnd(longest: 40);
        foreach (var hero in HeroList.All) Run(hero, $"battle.{hero.Figure.Name.ToLowerInvariant()}");
    }

    private static void Run(HeroDefinition hero, string name)
    {
        var frames = Enumerable.Range(1, MostBattles).SelectMany(seed => CrowdedFrames(hero, seed)).Take(Frames).ToList();
        if (frames.Count < Frames) throw new InvalidOperationException($"{name}: the crowd never lasts long enough.");
        var times = frames.Select(frame => frame.Microseconds).Order().ToList();
        var garbage = frames.Select(frame => frame.Garbage).Order().ToList();
        Figure.Print($"{name}.frame.time", times[Frames / 2], "us", 1000);
        Figure.Print($"{name}.frame.garbage", garbage[Frames / 2], "B", 0);
        Figure.Print($"{name}.frame.mean-garbage", garbage.Average(), "B", MeanGarbage);
    }

    /// <summary>He and they are kept alive. The battle is over when a finisher has killed one of them all the same.</summary>
    private static IEnumerable<(double Microseconds, double Garbage)> CrowdedFrames(HeroDefinition hero, int seed)
    {
        var battle = new PlayedBattle(CrowdLevel, seed, write: Crowd, withAllSkills: hero);
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        for (var frame = -FirstFrame; frame < 0 || enemies.Count == CrowdSize; frame++)
        {
            battle.Hero?.Health.Receive(1000);
            Heal(enemies);
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            battle.Step();
            if (frame >= 0)
                yield return (Stopwatch.GetElapsedTime(start).TotalMicroseconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
        }
    }

    internal static void Heal(IReadOnlyList<EnemyController> enemies)
    {
        for (var i = 0; i < enemies.Count; i++)
            if (!enemies[i].Unit.IsDyingOrDead())
                enemies[i].Unit.Health.Receive(enemies[i].Unit.Health.MaxHp);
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
                    Units = [.. Enumerable.Range(0, CrowdSize).Select(i => new WaveUnitConfig
                    {
                        SpawnPoint = new("inside"), Preset = units.Of(kinds[i % kinds.Length]),
                    })],
                }),
            ],
        };
    }
}
