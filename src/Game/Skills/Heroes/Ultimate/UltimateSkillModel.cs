using Arena.Game.Skills.Heroes.Combo;

namespace Arena.Game.Skills.Heroes.Ultimate;

public sealed class UltimateSkillModel : ActiveSkillModel
{
    /// <summary>Its attacks are played in a row. Every hit of an attack's clip deals that attack.</summary>
    public ComboModel Combo { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<UltimateSkill>(unit, this);
}
