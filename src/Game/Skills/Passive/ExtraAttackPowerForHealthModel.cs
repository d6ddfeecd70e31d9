namespace Arena.Game.Skills.Passive;

public sealed class ExtraAttackPowerForHealthModel : PassiveSkillModel
{
    /// <summary>Share of the full health.</summary>
    public float HealthForEnable { get; set; } = 0.5f;

    /// <summary>Share by which attack power grows faster.</summary>
    public float AttackPowerBonus { get; set; }

    public override IPassiveSkill CreateSkill(IUnit unit) => new ExtraAttackPowerForHealthSkill(unit, this);
}
