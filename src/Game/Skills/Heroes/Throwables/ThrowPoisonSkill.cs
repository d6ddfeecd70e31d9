namespace Arena.Game.Skills.Heroes.Throwables;

public sealed class ThrowPoisonSkill(IUnit unit, ThrowPoisonSkillModel data, IConfigProviderService configProvider)
    : AbstractThrowSkill<ThrowPoisonSkillModel, PoisonContainer>(unit, data, configProvider)
{
    protected override Transform Hand =>
        (Data.MeshSpawnBonePath.Length > 0 ? Unit.Animator.GetBone(Data.MeshSpawnBonePath) : null)
        ?? Unit.Animator.GetBone(Data.MeshSpawnBone);

    protected override float Delay => Data.ThrowDelay;

    protected override void Load(PoisonContainer container) => container.Poison = Data.PoisonSettings;
}
