namespace Arena.Game.Skills.Heroes.Throwables;

public sealed class ThrowGrenadeSkillModel : AbstractThrowSkillModel
{
    /// <summary>Its hit box is placed where the grenade breaks.</summary>
    public DamageObject Damage { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<ThrowGrenadeSkill>(unit, this);
}
