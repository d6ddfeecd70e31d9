using Arena.Game.Skills.Loot;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.Usage;

namespace Arena.Game.Skills;

/// <summary>What units get their skills from. Needs the foundation, the meta-game and combat.</summary>
public sealed class SkillsInstaller(SpawnLootSettings loot) : IInstaller
{
    public void Install(Container container)
    {
        container.Single<SkillRotations>();
        container.Single<UnitManagersFactory>().AsInterfaces();
        container.Single<UnitSearcherFactory>().AsInterfaces();
        container.Instance(loot);
        container.Single<SpawnLootManager>().AsInterfaces();
    }
}
