namespace Arena.Game.Combat.CounterReactions;

public sealed class CounterReactionsManager(IUnit unit) : ICounterReactionsManager
{
    private readonly List<UnitCounterReactionConfig> _counterReactionConfigs = [];

    // Missing while the unit is being built.
    private IUnitReactionManager? ReactionManager => unit.CombatManager.ReactionManager;

    public void Run(CounterReactionConfig config)
    {
        if (ReactionManager is not { HasActive: false } manager) return;
        foreach (var own in _counterReactionConfigs)
        {
            if (own.CounterReaction != config.CounterReaction) continue;
            manager.TryStart(own.Reactions);
            return;
        }
    }

    public void Add(UnitCounterReactionConfig config)
    {
        _counterReactionConfigs.Add(config);
        PreInitialize(config);
    }

    public void Remove(UnitCounterReactionConfig config) => _counterReactionConfigs.Remove(config);

    public void Initialize()
    {
        foreach (var config in _counterReactionConfigs) PreInitialize(config);
    }

    private void PreInitialize(UnitCounterReactionConfig config)
    {
        if (ReactionManager is not { } manager) return;
        foreach (var data in config.Reactions) manager.GetReaction(data.ReactionType).PreInitialize(data);
    }
}
