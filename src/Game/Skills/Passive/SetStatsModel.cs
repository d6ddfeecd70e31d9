namespace Arena.Game.Skills.Passive;

public sealed class SetStatsModel : PassiveSkillModel
{
    public StatOperationModel[] Stats { get; set; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit) => new SetStatsPassiveSkill(unit, this);
}
