namespace Arena.Game.Levels.Behaviour;

/// <summary>An attack is ready. It also tells from where it can be used.</summary>
/// <param name="unit">The attacker.</param>
/// <param name="storedRangeForuseSkill">Takes the skill's range.</param>
/// <param name="isRangeAttak">Takes whether it reaches far.</param>
/// <param name="skill">The skill in question; any attack without it.</param>
public sealed class HasValidSkillCondition(
    TreeVariable<EnemyController> unit, TreeVariable<Vector2>? storedRangeForuseSkill = null, TreeVariable<bool>? isRangeAttak = null,
    ActiveSkillContainer? skill = null) : FindSkillCondition
{
    protected override TreeStatus OnUpdate()
    {
        var skills = unit.Value.Unit.CombatManager.SkillTaskManager;
        ValidSkill = skill is null ? skills.GetPreparedSkill() : skills.GetPreparedSkill(skill.SkillModel);
        if (ValidSkill is null or EmptySkill) return TreeStatus.Failure;
        if (isRangeAttak is not null) isRangeAttak.Value = ValidSkill.IsRange;
        if (storedRangeForuseSkill is not null) storedRangeForuseSkill.Value = ValidSkill.UsageRange;
        return TreeStatus.Success;
    }
}
