namespace Arena.Game.Combat.CounterReactions;

public interface ICounterReactionsConfigurations
{
    IReadOnlyList<CounterReactionConfig> CounterReactions { get; }
}

/// <summary>When hits are answered at all. The same for every unit.</summary>
public sealed class CounterReactionsConfig : AuthoredAsset, ICounterReactionsConfigurations
{
    public List<CounterReactionConfig> CounterReactions { get; set; } = [];

    IReadOnlyList<CounterReactionConfig> ICounterReactionsConfigurations.CounterReactions => CounterReactions;
}

/// <summary>A rule without a condition never applies.</summary>
public sealed record CounterReactionConfig(CounterReactionType CounterReaction, CounterReactionLaunchCondition? Condition)
{
    public bool CanRun(IUnit unit, IReadOnlyList<DamageAttribute> damageAttributes) => Condition?.CanRun(unit, damageAttributes) == true;
}

/// <summary>How one kind of unit counters.</summary>
public sealed class UnitCounterReactionsConfig : AuthoredAsset
{
    public List<UnitCounterReactionConfig> CounterReactions { get; set; } = [];
}

/// <summary>Managers tell these apart by identity.</summary>
public sealed class UnitCounterReactionConfig(CounterReactionType counterReaction, params UnitReactionData[] reactions)
{
    public CounterReactionType CounterReaction => counterReaction;
    public IReadOnlyList<UnitReactionData> Reactions => reactions;
}
