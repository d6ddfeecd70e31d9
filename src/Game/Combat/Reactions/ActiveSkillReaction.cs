/*
 * Runs an active skill as a reaction: the skill is added and used at the start, its status ends
 * the reaction, and both ways of ending take it from the unit again.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>Lasts as long as the skill. The unit has that skill only meanwhile.</summary>
public sealed class ActiveSkillReaction(IUnit unit) : UnitReaction<ActiveSkillReactionData>(unit)
{
    private readonly Dictionary<string, IActiveSkill> _skills = [];
    private IActiveSkill? _skill;

    /// <summary>
    /// Builds the skill ahead, so that Start finds it ready.
    /// </summary>
    public override void PreInitialize(UnitReactionData data) => Prepare(((ActiveSkillReactionData)data).Skill);

    protected override void Start()
    {
        var manager = Unit.CombatManager.ActiveSkills;
        manager.InterruptAll();
        var skill = _skill = Prepare(Data.Skill);
        manager.Add(skill);
        // Listens before the skill is used, so that one ending within Use still ends the reaction.
        skill.OnSetStatus += SkillChanged;
        skill.Use();
    }

    protected override void OnComplete() => TakeSkillAway();

    protected override void OnInterrupt() => TakeSkillAway();

    private IActiveSkill Prepare(ActiveSkillModel model)
    {
        // Skills are kept by name: a second model with the same name gets the skill built for the
        // first.
        if (!_skills.TryGetValue(model.SkillName, out var skill))
            _skills[model.SkillName] = skill = Unit.CombatManager.ActiveSkills.Build(model);
        return skill;
    }

    private void SkillChanged(SkillStatus status)
    {
        if (status == SkillStatus.Success) Complete();
        if (status == SkillStatus.Failed) Interrupt();
    }

    private void TakeSkillAway()
    {
        if (_skill is not { } skill) return;
        // Cleared and unsubscribed before the removal, so a status change raised by it cannot end
        // the reaction again.
        _skill = null;
        skill.OnSetStatus -= SkillChanged;
        Unit.CombatManager.ActiveSkills.Remove(skill);
    }
}
