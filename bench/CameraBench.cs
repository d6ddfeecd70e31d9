using Arena.Content.Arenas;
using Arena.Content.Heroes;

namespace Arena.Bench;

/// <summary>
/// Whether the player sees what he does: how often his hero hides the man he hits, how often somebody hides the hero while the mouse is
/// left alone, and how many views of each arena have something before the lens.
/// </summary>
internal static class CameraBench
{
    private const int Level = 5, BossLevel = 20;
    private const int Battles = 6;

    public static void Run()
    {
        foreach (var hero in HeroList.All)
        {
            var name = $"camera.{hero.Figure.Name.ToLowerInvariant()}";
            var played = Watch(seed => new(Level, seed, hero: hero.Id), RobotView.EnemyInTheMiddle);
            Figure.Print($"{name}.victim-hidden", played.VictimHidden, "%", 10);
            Figure.Print($"{name}.hero-hidden", Watch(seed => new(Level, seed, hero: hero.Id), RobotView.LeftAlone).HeroHidden, "%", 1);
        }

        Figure.Print("camera.boss.hero-hidden", Watch(static seed => new(BossLevel, seed), RobotView.LeftAlone).HeroHidden, "%", 1);

        var covered = new int[ArenaList.All.Count];
        Parallel.For(0, covered.Length, i => covered[i] = new ArenaViews(ArenaList.All[i]).CountCovered());
        for (var i = 0; i < covered.Length; i++) Figure.Print($"camera.{ArenaList.All[i].Name}.covered", covered[i], "views", 0);
    }

    private static WatchedBattle Watch(Func<int, PlayedBattle> start, RobotView view)
    {
        var battles = new WatchedBattle[Battles];
        Parallel.For(0, Battles, seed => battles[seed] = WatchedBattle.Play(start(seed), view));
        return battles.Aggregate(static (all, next) => all + next);
    }
}
