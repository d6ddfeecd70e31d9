/*
 * Supplies passive managers for reactions and skills, plus a reaction that does nothing. Tests set
 * what is active or stored and raise state changes themselves. Interrupts are only counted, so the
 * code under test can be checked for having asked.
 */
using Arena.Game.Combat.Reactions;
using Arena.Game.Skills;

namespace Arena.Game.Tests.Fakes;

/// <summary>Plays nothing. A test says what runs and what waits.</summary>
public sealed class FakeReactionManager : IUnitReactionManager
{
    public event Action<IUnitReaction, SkillStatus>? ReactionSwitchState;

    /// <summary>
    /// Independent of the list of active reactions: a test that fills the list has to set this as
    /// well if the code reads both.
    /// </summary>
    public bool HasActive { get; set; }
    public List<IUnitReaction> Active { get; } = [];
    public List<IUnitReaction> Stored { get; } = [];
    public IEnumerable<IUnitReaction> ActiveReactions => Active;
    public IEnumerable<IUnitReaction> StoredSequence => Stored;
    public int InterruptCount { get; private set; }

    /// <summary>
    /// Counts the call but leaves the flag and both lists as they were.
    /// </summary>
    public void InterruptAll() => InterruptCount++;

    public void TryStart(IReadOnlyList<UnitReactionData> sequence)
    {
    }

    /// <summary>
    /// Throws, so a test whose code looks up a reaction by type fails at once and gets no made-up
    /// answer.
    /// </summary>
    public T GetReaction<T>() where T : class, IUnitReaction => throw new NotSupportedException();
    public IUnitReaction GetReaction(Type kind) => throw new NotSupportedException();

    public void Tell(IUnitReaction reaction, SkillStatus status) => ReactionSwitchState?.Invoke(reaction, status);
}

/// <summary>
/// As a record it compares by its flag: two instances with the same flag are equal, which matters
/// when a list searches for or removes one.
/// </summary>
public sealed record FakeReaction(bool HasDeathValidator = false) : IUnitReaction
{
    public event Action<SkillStatus>? SetState
    {
        // Drops subscribers, so state changes reach code only through the manager's event.
        add { }
        remove { }
    }

    /// <summary>
    /// Stays running even after an interrupt.
    /// </summary>
    public SkillStatus Status => SkillStatus.Running;

    public void Begin(UnitReactionData data)
    {
    }

    public void Interrupt()
    {
    }

    public void HideProcess()
    {
    }

    public void PreInitialize(UnitReactionData data)
    {
    }
}

/// <summary>Has no skills. A test says whether one runs.</summary>
public sealed class FakeSkillsManager : IActiveSkillsManager
{
    public IReadOnlyList<IActiveSkill> AllSkills => [];
    public IActiveSkill? ActiveSkill { get; set; }
    /// <summary>
    /// Set separately from the active skill, so a test may claim that one runs without supplying
    /// it.
    /// </summary>
    public bool HasActive { get; set; }
    public int InterruptCount { get; private set; }

    public void Initialize()
    {
    }

    public void Clear()
    {
    }

    public void Reset()
    {
    }

    public string Add(ActiveSkillModel? skillModel) => "";
    public IActiveSkill Build(ActiveSkillModel skillModel) => new EmptySkill();

    public void Remove(ActiveSkillModel? skillModel)
    {
    }

    public void Remove(string id)
    {
    }

    /// <summary>
    /// Each lookup makes a new empty skill, so two results are not the same instance.
    /// </summary>
    public IActiveSkill Get(ActiveSkillModel? skillModel) => new EmptySkill();
    public IActiveSkill Get(string id) => new EmptySkill();
    public IActiveSkill Use(ActiveSkillModel? skillModel) => new EmptySkill();
    public IActiveSkill Use(string id) => new EmptySkill();

    public void Add(IActiveSkill skill)
    {
    }

    public void Remove(IActiveSkill skill)
    {
    }

    public SkillStatus GetSkillStatus(ActiveSkillModel? skillModel) => SkillStatus.Failed;
    public void InterruptAll() => InterruptCount++;
}
