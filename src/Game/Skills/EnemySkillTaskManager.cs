namespace Arena.Game.Skills;

/// <summary>Tells an enemy's behaviour tree which skill is ready. The tree starts it.</summary>
public sealed class EnemySkillTaskManager(IUnit unit, IActiveSkillsManager skillsManager, IEnumerable<ActiveSkillModel> baseSkills)
    : AbstractSkillTaskManager(unit, skillsManager, baseSkills)
{
    private readonly EmptySkill _none = new();

    /// <summary>While a skill runs it returns null only if the unit can use skills; otherwise it searches.</summary>
    public override IActiveSkill? GetPreparedSkill() =>
        SkillsManager.HasActive && Unit.CanUseSkill ? null : FindReady(SkillFamilies.Attack);

    public override IActiveSkill? GetPreparedSkill(string familyName) => SkillsManager.HasActive ? null : FindReady(familyName);

    private IActiveSkill FindReady(string familyName)
    {
        var skills = SkillsManager.AllSkills;
        for (var i = 0; i < skills.Count; i++)
            if (IsReady(skills[i], familyName))
                return skills[i];
        return _none;
    }
}
