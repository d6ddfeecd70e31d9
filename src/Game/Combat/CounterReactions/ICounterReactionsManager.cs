namespace Arena.Game.Combat.CounterReactions;

/// <summary>The counter reactions that a unit has at the moment.</summary>
public interface ICounterReactionsManager
{
    /// <summary>Starts the unit's counter reaction, unless it is reacting already.</summary>
    void Run(CounterReactionConfig config);

    void Add(UnitCounterReactionConfig config);
    void Remove(UnitCounterReactionConfig config);

    /// <summary>Once the unit has its reactions.</summary>
    void Initialize();
}
