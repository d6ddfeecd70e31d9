namespace Arena.Game.Skills.Heroes.Finishers;

public sealed class FatalitySkillModel : ActiveSkillModel
{
    /// <summary>Each must be among the unit's own skills, and its search must ask for the attack power.</summary>
    public List<ActiveSkillModel> FatalityList { get; set; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<FatalitySkill>(unit, this);
}
