namespace Arena.Game.Skills;

/// <summary>Tells an enemy's mind which skill is ready. The mind starts it by itself.</summary>
public sealed class EnemySkillTaskManager(IUnit unit, IActiveSkillsManager skillsManager, IEnumerable<ActiveSkillModel> baseSkills)
    : AbstractSkillTaskManager(unit, skillsManager, baseSkills)
{
    /// <summary>A busy enemy that can't use skills at the moment is answered all the same.</summary>
    public override IActiveSkill? GetPreparedSkill() =>
        SkillsManager.HasActive && Unit.CanUseSkill ? null : FindReady(SkillFamilies.Attack);

    public override IActiveSkill? GetPreparedSkill(string familyName) => SkillsManager.HasActive ? null : FindReady(familyName);

    private IActiveSkill? FindReady(string familyName)
    {
        var skills = SkillsManager.AllSkills;
        for (var i = 0; i < skills.Count; i++)
            if (IsReady(skills[i], familyName))
                return skills[i];
        return null;
    }
}
