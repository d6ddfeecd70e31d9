namespace Arena.Game.Skills.Heroes.Throwables;

public sealed class ThrowGrenadeSkill(IUnit unit, ThrowGrenadeSkillModel data, IConfigProviderService configProvider)
    : AbstractThrowSkill<ThrowGrenadeSkillModel, GrenadeContainer>(unit, data, configProvider)
{
    protected override void Load(GrenadeContainer container) => container.Damage = ConstructDamage(Data.Damage);
}
