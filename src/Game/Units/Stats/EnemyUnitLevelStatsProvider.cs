using Arena.Game.Levels;

namespace Arena.Game.Units.Stats;

/// <summary>An enemy grows with the campaign.</summary>
public sealed class EnemyUnitLevelStatsProvider(
    UnitId enemyId, IEnemyConfiguration enemyConfiguration, ICurrentLevelService currentLevelService) : IUnitLevelStatsProvider
{
    public int GetLevel() => enemyConfiguration.GetLevel(enemyId, currentLevelService.LevelNumber);
    public IReadOnlyList<Stat> GetStats() => enemyConfiguration.GetStats(enemyId, currentLevelService.LevelNumber);
}
