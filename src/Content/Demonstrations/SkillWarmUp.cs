using Arena.Engine.Logging;

namespace Arena.Content.Demonstrations;

/// <summary>
/// The runtime loads and compiles code when it first runs, which can cost a skill's first frame 40 ms. So a hero goes through his
/// skills once beforehand, in the background and in a world of his own.
/// </summary>
public sealed class SkillWarmUp(ILogger logger)
{
    private readonly Dictionary<HeroDefinition, Task> _heroes = [];

    /// <summary>The task never fails: an error is logged, and the level loads all the same.</summary>
    public Task Start(HeroDefinition hero)
    {
        if (!_heroes.TryGetValue(hero, out var run))
            _heroes[hero] = run = Task.Factory.StartNew(() => TryPerform(hero), TaskCreationOptions.LongRunning);
        return run;
    }

    private void TryPerform(HeroDefinition hero)
    {
        try
        {
            Perform(hero);
        }
        catch (Exception error)
        {
            logger.Error($"Warming up the skills of {hero.Id}", error);
        }
    }

    private void Perform(HeroDefinition hero)
    {
        var ground = new TrainingGround(ArenaGame.CreateWorld(seed: 1, new LevelFilter(logger, LogLevel.Error)), showsArena: false);
        foreach (var skill in hero.Skills.Where(skill => !skill.IsPassive))
        {
            using var demonstration = new SkillDemonstration(ground, skill);
            while (!demonstration.IsOver) demonstration.Step();
        }
    }
}
