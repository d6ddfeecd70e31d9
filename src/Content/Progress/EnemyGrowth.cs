using Arena.Game.Units.Stats;

namespace Arena.Content.Progress;

/// <summary>
/// How enemies grow along the campaign. They stop before the heroes do: the campaign goes on for ever, and whoever has learnt everything
/// has nothing left to set against stronger ones.
/// </summary>
internal static class EnemyGrowth
{
    private const int LevelsPerStep = 5, Steps = 13;
    private const float HealthPerLevel = 0.032f, DamagePerLevel = 0.024f;

    /// <summary>A hero is soon himself again after a blow, so each one has to count.</summary>
    private const float DamageOfBlows = 1.51f;

    /// <summary>
    /// From these levels on. The first fights after the story bring up to three brutes each, which is a step of its own, and on 42 the
    /// last hero is still new.
    /// </summary>
    private static readonly Dictionary<int, float> Softer = new() { [11] = 0.8f, [16] = 0.88f, [41] = 0.92f };

    public static EnemySetConfig Create() => [.. EnemyList.All.Select(ConfigOf)];

    private static EnemyConfig ConfigOf(EnemyDefinition enemy) => new()
    {
        Units = [enemy.Id],
        StatSet = [.. Enumerable.Range(0, Steps).Select(step => StatsFrom(1 + step * LevelsPerStep, step + 1, enemy.Health, enemy.Damage))],
    };

    private static EnemyStatsConfig StatsFrom(int campaignLevel, int enemyLevel, float health, float damage)
    {
        var growth = campaignLevel - 1;
        damage *= Softer.GetValueOrDefault(campaignLevel, 1);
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
