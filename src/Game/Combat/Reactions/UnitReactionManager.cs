/*
 * Keeps one reaction object per kind for a unit and plays queued data one after another. TryStart
 * fills the queue and begins its first entry; status changes come back through ReactionStateSet,
 * where a success begins the next entry and a failure empties the queue. If the unit is dying when
 * a reaction leaves Running, its death is settled a frame later.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class UnitReactionManager : IUnitReactionManager
{
    private readonly IUnitReactionsFactory _reactionsFactory;
    private readonly IUnit _unit;
    private readonly List<IUnitReaction> _builtReactions = [];
    private readonly Dictionary<Type, IUnitReaction> _reactionsByKind = [];
    private readonly Queue<UnitReactionData> _reactionsQueue = [];
    /// <summary>
    /// Apart from the reactions' own containers, so that stopping a reaction does not cancel the
    /// pending settling of a death.
    /// </summary>
    private readonly CoroutineContainer _afterwards;

    public UnitReactionManager(IUnitReactionsFactory reactionsFactory, IUnit unit)
    {
        _reactionsFactory = reactionsFactory;
        _unit = unit;
        _afterwards = new(unit.World);
        // Builds the whole table in advance, so a kind that the factory does not know throws here
        // and not in a fight.
        foreach (var kind in UnitReactionsUtility.ReactionTypes) GetReaction(kind);
    }

    public event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    public bool HasActive
    {
        get
        {
            for (var i = 0; i < _builtReactions.Count; i++)
                if (_builtReactions[i].Status == SkillStatus.Running)
                    return true;
            return false;
        }
    }

    public IEnumerable<IUnitReaction> ActiveReactions => _builtReactions.Where(reaction => reaction.Status == SkillStatus.Running);
    public IEnumerable<IUnitReaction> StoredSequence => _reactionsQueue.Select(PlayerOf);

    public void InterruptAll()
    {
        _unit.Movement.StopMove();
        _reactionsQueue.Clear();
        // Goes by index because a listener may have a new kind built meanwhile, and a list that
        // grows would break a foreach.
        for (var i = 0; i < _builtReactions.Count; i++)
            if (_builtReactions[i].Status == SkillStatus.Running)
                _builtReactions[i].Interrupt();
    }

    public void TryStart(IReadOnlyList<UnitReactionData> sequence)
    {
        _reactionsQueue.Clear();
        for (var i = 0; i < sequence.Count; i++) _reactionsQueue.Enqueue(sequence[i]);
        StartNext();
    }

    public T GetReaction<T>() where T : class, IUnitReaction => (T)GetReaction(typeof(T));

    public IUnitReaction GetReaction(Type kind)
    {
        if (_reactionsByKind.TryGetValue(kind, out var known)) return known;
        var reaction = _reactionsFactory.Build(kind, _unit) ?? throw new InvalidOperationException($"Can't build reaction {kind.Name}");
        _reactionsByKind.Add(kind, reaction);
        _builtReactions.Add(reaction);
        reaction.SetState += status => ReactionStateSet(reaction, status);
        return reaction;
    }

    private IUnitReaction PlayerOf(UnitReactionData data) => GetReaction(data.ReactionType);

    private void StartNext()
    {
        if (!_reactionsQueue.TryDequeue(out var data)) return;
        var reaction = PlayerOf(data);
        // Asked before Begin, since the answer can depend on the status: StandUpReaction validates
        // death only while it is not Running.
        if (reaction.HasDeathValidator) _unit.DeathHandler.StopDeathRequest();
        reaction.Begin(data);
    }

    /// <summary>The queue advances before other listeners are notified.</summary>
    private void ReactionStateSet(IUnitReaction reaction, SkillStatus status)
    {
        // With a flinch playing and a stun queued, the stun begins inside this call, so listeners
        // hear of its Running before they hear of the flinch's Success.
        if (status == SkillStatus.Success) StartNext();
        if (status == SkillStatus.Failed) _reactionsQueue.Clear();
        if (status != SkillStatus.Running && _unit.State.Attributes.Has(UnitAttributesUtility.Dying)) _afterwards.Start(SettleDeath());
        ReactionSwitchState?.Invoke(reaction, status);
    }

    /// <summary>The code that ended the reaction has until the next frame to start one that validates death.</summary>
    private IEnumerator SettleDeath()
    {
        yield return null;
        _unit.SettleDeath();
    }
}
