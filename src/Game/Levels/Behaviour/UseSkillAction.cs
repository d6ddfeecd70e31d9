namespace Arena.Game.Levels.Behaviour;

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
