namespace Arena.Game.Combat.CounterReactions;

/// <summary>The answers that a unit has at the moment.</summary>
public interface ICounterReactionsManager
{
    /// <summary>Starts the unit's answer, unless it is reacting already.</summary>
    void Run(CounterReactionConfig config);

    void Add(UnitCounterReactionConfig config);
    void Remove(UnitCounterReactionConfig config);

    /// <summary>Once the unit has its reactions.</summary>
    void Initialize();
}
