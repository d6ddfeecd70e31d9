/*
 * Answers which skill a unit could use next, without starting it. The constructor registers the
 * base skills with the given manager; subclasses then decide how to search them, while the lookup
 * by model tests one particular skill.
 */
using Arena.Game.Foundation.Input;

namespace Arena.Game.Skills;

public abstract class AbstractSkillTaskManager : ISkillTaskManager
{
    protected AbstractSkillTaskManager(IUnit unit, IActiveSkillsManager skillsManager, IEnumerable<ActiveSkillModel> baseSkills)
    {
        Unit = unit;
        SkillsManager = skillsManager;
        foreach (var model in baseSkills) AddSkill(model);
    }

    protected IUnit Unit { get; }
    protected IActiveSkillsManager SkillsManager { get; }

    public virtual void Initialize()
    {
    }

    public virtual void HandleEvent(string familyName, ButtonState state)
    {
    }

    public abstract IActiveSkill? GetPreparedSkill();
    public abstract IActiveSkill? GetPreparedSkill(string familyName);

    public IActiveSkill? GetPreparedSkill(ActiveSkillModel? container)
    {
        // Get yields an EmptySkill for a null or unknown model. That one is not enabled, so the
        // test below turns it into null.
        var skill = SkillsManager.Get(container);
        return skill.Enabled && skill.IsAvailable() ? skill : null;
    }

    /// <summary>
    /// Add returns an id, and the second lookup turns it into the instance. A model whose skill was
    /// removed earlier gets the same object back, enabled again.
    /// </summary>
    public IActiveSkill? AddSkill(ActiveSkillModel? container) =>
        container is null ? null : SkillsManager.Get(SkillsManager.Add(container));

    public void RemoveSkill(ActiveSkillModel? skill) => SkillsManager.Remove(skill);

    /// <summary>Skills without a range are not chosen by their family.</summary>
    protected static bool IsReady(IActiveSkill skill, string familyName) =>
        skill.Enabled && skill.Family == familyName && !skill.UsageRange.IsZero() && skill.IsAvailable();
}
