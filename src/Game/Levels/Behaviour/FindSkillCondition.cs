namespace Arena.Game.Levels.Behaviour;

/// <summary>Finds a skill for <see cref="UseSkillAction"/>.</summary>
public abstract class FindSkillCondition : TreeTask
{
    /// <summary>What was found last.</summary>
    public IActiveSkill? ValidSkill { get; protected set; }

    protected override void OnStart() => ValidSkill = null;
}
