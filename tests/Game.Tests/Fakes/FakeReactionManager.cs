/*
 * Lets a test dictate which reactions look active or stored, by filling the two lists and setting
 * the flag, and announce a status change through Tell.
 */
namespace Arena.Game.Tests.Fakes;

/// <summary>Plays nothing. A test says what runs and what waits.</summary>
public sealed class FakeReactionManager : IUnitReactionManager
{
    public event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    /// <summary>
    /// Set apart from the Active list: adding a reaction there does not turn this on.
    /// </summary>
    public bool HasActive { get; set; }
    public List<IUnitReaction> Active { get; } = [];
    public List<IUnitReaction> Stored { get; } = [];
    public IEnumerable<IUnitReaction> ActiveReactions => Active;
    public IEnumerable<IUnitReaction> StoredSequence => Stored;
    public int InterruptCount { get; private set; }

    /// <summary>
    /// Counts the call and leaves the lists and the flag as they were.
    /// </summary>
    public void InterruptAll() => InterruptCount++;

    public void TryStart(IReadOnlyList<UnitReactionData> sequence)
    {
    }

    public T GetReaction<T>() where T : class, IUnitReaction => throw new NotSupportedException();
    public IUnitReaction GetReaction(Type kind) => throw new NotSupportedException();

    public void Tell(IUnitReaction reaction, SkillStatus status) => ReactionSwitchState?.Invoke(reaction, status);
}
