namespace Arena.Game.Skills.Graphs;

/// <summary>A skill that does what its <see cref="ActiveSkillModel.Context"/> says.</summary>
public sealed class ContextBasedSkillModel : ActiveSkillModel
{
    public override IActiveSkill CreateSkill(IUnit unit, Container container)
    {
        container.Instance(this);
        container.Instance(unit).As<IUnit>();
        return container.Create<ContextBasedSkill>();
    }
}
