using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class EnemyConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IEnemyConfiguration
{
    public int GetLevel(UnitId enemyId, int campaignLevel) => Find(enemyId, campaignLevel).EnemyLevel;
    public IReadOnlyList<Stat> GetStats(UnitId enemyId, int campaignLevel) => Find(enemyId, campaignLevel).Stats;

    private EnemyStatsConfig Find(UnitId enemyId, int campaignLevel)
    {
        AssertUtils.NotEmpty(enemyId);
        return Config.EnemySet
            .GetSingle(enemy => enemy.Units.Contains(enemyId), "for enemy with id", enemyId)
            .StatSet.GetReached(entry => entry.CampaignLevel, campaignLevel);
    }
}
