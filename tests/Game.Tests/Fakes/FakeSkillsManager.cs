/*
 * Stands in for a unit's skills manager that holds nothing: adding and removing do nothing, and
 * lookups answer with an empty skill. Only the two settable properties and the interrupt counter
 * carry state.
 */
namespace Arena.Game.Tests.Fakes;

/// <summary>Has no skills. A test says whether one runs.</summary>
public sealed class FakeSkillsManager : IActiveSkillsManager
{
    public IReadOnlyList<IActiveSkill> AllSkills => [];
    public IActiveSkill? ActiveSkill { get; set; }
    /// <summary>
    /// Independent of ActiveSkill: a test that needs both to agree must set both.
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

    public IActiveSkill Get(ActiveSkillModel? skillModel) => new EmptySkill();
    public IActiveSkill Get(string id) => new EmptySkill();
    /// <summary>
    /// Returns a new EmptySkill and leaves ActiveSkill and HasActive alone, so using a skill here
    /// never makes one run.
    /// </summary>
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
