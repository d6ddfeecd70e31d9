namespace Arena.Game.Skills.Passive;

public sealed class UnitStagesModel : PassiveSkillModel
{
    /// <summary>The first one whose band holds the unit's health counts.</summary>
    public IReadOnlyList<UnitStage> Stages { get; set; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit) => new UnitStagesSkill(unit, this);
}
