using System.Numerics;
using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;
using Arena.Game.Skills;

namespace Arena.Game.Levels.Behaviour;

/// <summary>Finds a skill for <see cref="UseSkillAction"/>.</summary>
public abstract class FindSkillCondition : TreeTask
{
    /// <summary>What was found last.</summary>
    public IActiveSkill? ValidSkill { get; protected set; }

    protected override void OnStart() => ValidSkill = null;
}

/// <summary>An attack is ready. It also tells from where it can be used.</summary>
/// <param name="unit">The attacker.</param>
/// <param name="storedRangeForuseSkill">Takes the skill's range.</param>
/// <param name="isRangeAttak">Takes whether it reaches far.</param>
/// <param name="skill">The skill in question; any attack without it.</param>
public sealed class HasValidSkillCondition(
    SharedVariable<EnemyController> unit, SharedVariable<Vector2>? storedRangeForuseSkill = null, SharedVariable<bool>? isRangeAttak = null,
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

/// <summary>Something else than an attack is ready.</summary>
public sealed class HasValidInteractionCondition(SharedVariable<EnemyController> unit, string familyName = SkillFamilies.Interaction) : FindSkillCondition
{
    protected override TreeStatus OnUpdate()
    {
        var found = unit.Value.Unit.CombatManager.SkillTaskManager.GetPreparedSkill(familyName);
        if (found?.IsAvailable() != true) return TreeStatus.Failure;
        ValidSkill = found;
        return TreeStatus.Success;
    }
}

/// <summary>Uses the skill that the first of these conditions has found, and ends with it.</summary>
public sealed class UseSkillAction(params IReadOnlyList<FindSkillCondition> conditions) : TreeTask
{
    private IActiveSkill? _used;

    protected override void OnStart()
    {
        _used = null;
        for (var i = 0; i < conditions.Count && _used is null; i++) _used = conditions[i].ValidSkill;
        _used?.Use();
    }

    protected override TreeStatus OnUpdate() => _used?.Status switch
    {
        SkillStatus.Running => TreeStatus.Running,
        SkillStatus.Success => TreeStatus.Success,
        SkillStatus.Inactive => TreeStatus.Inactive,
        _ => TreeStatus.Failure,
    };
}

/// <summary>Despite its name it succeeds while no skill runs.</summary>
public sealed class HasActiveSkills(SharedVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() =>
        unit.Value.Unit.CombatManager.ActiveSkills.HasActive ? TreeStatus.Failure : TreeStatus.Success;
}

public sealed class CanRunSkills(SharedVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Unit.CanUseSkill ? TreeStatus.Success : TreeStatus.Failure;
}
