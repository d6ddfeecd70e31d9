namespace Arena.Common.Metagame.Configuration;

public interface IEnemyConfiguration
{
    int GetLevel(UnitId enemyId, int campaignLevel);
    IReadOnlyList<Stat> GetStats(UnitId enemyId, int campaignLevel);
}
