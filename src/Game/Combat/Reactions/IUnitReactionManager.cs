namespace Arena.Game.Combat.Reactions;

/// <summary>All reactions of a unit, and the queue of those still to come.</summary>
public interface IUnitReactionManager
{
    /// <summary>
    /// Every change of every reaction. The next one in the queue has begun before anybody hears that the last one succeeded.
    /// </summary>
    event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    bool HasActive { get; }
    IEnumerable<IUnitReaction> ActiveReactions { get; }

    /// <summary>Who plays what is still queued.</summary>
    IEnumerable<IUnitReaction> StoredSequence { get; }

    void InterruptAll();

    /// <summary>Replaces the queue and begins its first. What runs goes on: interrupt it before if it should not.</summary>
    void TryStart(IReadOnlyList<UnitReactionData> sequence);

    T GetReaction<T>() where T : class, IUnitReaction;
    IUnitReaction GetReaction(Type kind);
}

public interface IUnitReactionsFactory
{
    /// <summary>Null for a kind that it does not know.</summary>
    IUnitReaction? Build(Type kind, IUnit owner);
}
