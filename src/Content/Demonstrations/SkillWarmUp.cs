using Arena.Engine.Logging;

namespace Arena.Content.Demonstrations;

/// <summary>
/// The runtime loads and compiles code when it first runs, which can cost a skill's first frame 40 ms. So a hero goes through his
/// skills once beforehand, in the background and in a world of his own.
/// </summary>
public sealed class SkillWarmUp(ILogger logger)
{
    private readonly Dictionary<HeroDefinition, Task> _heroes = [];

    public Task Start(HeroDefinition hero)
    {
        if (!_heroes.TryGetValue(hero, out var run))
            _heroes[hero] = run = Task.Factory.StartNew(() => Perform(hero), TaskCreationOptions.LongRunning);
        return run;
    }

    private void Perform(HeroDefinition hero)
    {
        var ground = new TrainingGround(ArenaGame.CreateWorld(seed: 1, new LevelFilter(logger, LogLevel.Error)), showsArena: false);
        foreach (var skill in hero.Skills.Where(skill => skill.Buttons.Count > 0))
        {
            using var demonstration = new SkillDemonstration(ground, skill);
            while (!demonstration.IsOver) demonstration.Step();
        }
    }
}
