namespace Arena.Game.Skills.Heroes.Finishers;

public sealed class FatalityLauncherModel : ActiveSkillModel
{
    /// <summary>The last available one is started. Each must be among the unit's own skills.</summary>
    public List<ActiveSkillModel> Fatality { get; set; } = [];

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<FatalityLauncher>(unit, this);
}
