using Arena.Game.Units.Stats;

namespace Arena.Content.Progress;

/// <summary>How enemies grow along the campaign.</summary>
internal static class EnemyGrowth
{
    private const int LevelsPerStep = 5, Steps = 25;
    private const float HealthPerLevel = 0.032f, DamagePerLevel = 0.024f;

    /// <summary>A hero is soon himself again after a blow, so each one has to count.</summary>
    private const float DamageOfBlows = 1.51f;

    public static EnemySetConfig Create() => [.. EnemyList.All.Select(ConfigOf)];

    private static EnemyConfig ConfigOf(EnemyDefinition enemy) => new()
    {
        Units = [enemy.Id],
        StatSet = [.. Enumerable.Range(0, Steps).Select(step => StatsFrom(1 + step * LevelsPerStep, step + 1, enemy.Health, enemy.Damage))],
    };

    private static EnemyStatsConfig StatsFrom(int campaignLevel, int enemyLevel, float health, float damage)
    {
        // Past the last level of the heroes they grow on slowly, as the heroes still learn.
        var lastOfHeroes = HeroGrowth.CampaignLevelOfLast;
        var growth = Math.Min(campaignLevel, lastOfHeroes) + Math.Max(campaignLevel - lastOfHeroes, 0) / 3f - 1;
        return new()
        {
            CampaignLevel = campaignLevel,
            EnemyLevel = enemyLevel,
            Stats =
            [
                new(StatsUtility.BASE_HEALTH, MathF.Round(health * (1 + HealthPerLevel * growth))),
                new(StatsUtility.BASE_DAMAGE_MULTIPLIER, MathF.Round(damage * DamageOfBlows * (1 + DamagePerLevel * growth), 2)),
            ],
        };
    }
}
