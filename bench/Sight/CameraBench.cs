using Arena.Content.Arenas;
using Arena.Content.Heroes;

namespace Arena.Bench.Sight;

/// <summary>
/// Whether the player sees what he does: how often whom he hits is hidden or outside the picture, how often the hero is while the mouse is
/// left alone, how often either of them is during finishers and ultimates, and how many views of each arena have something before the lens.
/// </summary>
internal static class CameraBench
{
    private const int Level = 5, BossLevel = 20;

    /// <summary>Only every third has a finisher. In fewer battles a single one, whose victim flies behind the view, would decide.</summary>
    private const int Battles = 60;

    public static void Run()
    {
        StageShows();
        foreach (var hero in HeroList.All)
        {
            var name = $"camera.{hero.Figure.Name.ToLowerInvariant()}";
            var played = Watch(seed => new(Level, seed, withAllSkills: hero), RobotView.EnemyInTheMiddle);
            Figure.Print($"{name}.victim-hidden", played.Victim.Percent, "%", 10);
            Figure.Print($"{name}.show-hidden", played.Show.Percent, "%", 2);
            played = Watch(seed => new(Level, seed, withAllSkills: hero), RobotView.LeftAlone);
            Figure.Print($"{name}.hero-hidden", played.Hero.Percent, "%", 1);
        }

        Figure.Print("camera.boss.hero-hidden", Watch(static seed => new(BossLevel, seed), RobotView.LeftAlone).Hero.Percent, "%", 1);

        var covered = new int[ArenaList.All.Count];
        Parallel.For(0, covered.Length, i => covered[i] = new ArenaViews(ArenaList.All[i]).CountCovered());
        for (var i = 0; i < covered.Length; i++) Figure.Print($"camera.{ArenaList.All[i].Name}.covered", covered[i], "views", 0);
    }

    /// <summary>On every arena.</summary>
    private static void StageShows()
    {
        SkillDefinition[] skills = [.. HeroList.Skills.Where(static skill => skill.CutIn is not null)];
        var missed = new (Missed Middle, Missed Border)[ArenaList.All.Count, skills.Length];
        Parallel.For(0, ArenaList.All.Count, place =>
        {
            var stage = new StagedShow(ArenaList.All[place]);
            for (var i = 0; i < skills.Length; i++) missed[place, i] = stage.Watch(skills[i], place, ArenaList.All.Count);
        });
        for (var i = 0; i < skills.Length; i++)
        {
            var (middle, border) = (new Missed(), new Missed());
            for (var place = 0; place < ArenaList.All.Count; place++)
                (middle, border) = (middle + missed[place, i].Middle, border + missed[place, i].Border);
            Figure.Print($"camera.{skills[i]}.hidden", middle.Percent, "%", 2);
            Figure.Print($"camera.{skills[i]}.hidden-at-border", border.Percent, "%", 2);
        }
    }

    private static WatchedBattle Watch(Func<int, PlayedBattle> start, RobotView view)
    {
        var battles = new WatchedBattle[Battles];
        Parallel.For(0, Battles, seed => battles[seed] = WatchedBattle.Play(start(seed), view));
        return battles.Aggregate(static (all, next) => all + next);
    }
}
