using Arena.Game.Units.Stats;

namespace Arena.Content.Progress;

/// <summary>How enemies grow along the campaign.</summary>
internal static class Enemies
{
    private const int LevelsPerStep = 5, Steps = 25;
    private const float HealthPerLevel = 0.025f, DamagePerLevel = 0.01f;

    public static EnemySetConfig Create() =>
    [
        Group(health: 60, damage: 1, "Thug", "Hood", "Punk"),
        Group(health: 80, damage: 1.2f, "Thug 2", "Hood 2", "Punk 2"),
        Group(health: 45, damage: 1, "Gunman", "Gunner", "Lobber"),
        Group(health: 60, damage: 1.2f, "Gunman 2", "Gunner 2", "Lobber 2"),
        Group(health: 55, damage: 1.1f, "Acrobat"),
        Group(health: 75, damage: 1.3f, "Acrobat 2"),
        Group(health: 140, damage: 1.2f, "Brute"),
        Group(health: 190, damage: 1.4f, "Brute 2"),
        Group(health: 320, damage: 1, "Furnace"),
    ];

    private static EnemyConfig Group(float health, float damage, params string[] units) => new()
    {
        Units = [.. units.Select(unit => new UnitId(unit))],
        StatSet = [.. Enumerable.Range(0, Steps).Select(step => StatsFrom(1 + step * LevelsPerStep, step + 1, health, damage))],
    };

    private static EnemyStatsConfig StatsFrom(int campaignLevel, int enemyLevel, float health, float damage)
    {
        // Past the last level of the heroes they grow on slowly, as the heroes still learn.
        var lastOfHeroes = HeroPlan.CampaignLevelOfLast;
        var growth = Math.Min(campaignLevel, lastOfHeroes) + Math.Max(campaignLevel - lastOfHeroes, 0) / 3f - 1;
        return new()
        {
            CampaignLevel = campaignLevel,
            EnemyLevel = enemyLevel,
            Stats =
            [
                new(StatsUtility.BASE_HEALTH, MathF.Round(health * (1 + HealthPerLevel * growth))),
                new(StatsUtility.BASE_DAMAGE_MULTIPLIER, MathF.Round(damage * (1 + DamagePerLevel * growth), 2)),
            ],
        };
    }
}
