using Arena.Content.Progress;
using Arena.Game.Units.Stats;

namespace Arena.Content.Heroes;

/// <summary>When a hero joins and how he grows.</summary>
public sealed record HeroGrowth
{
    private const int MaxLevel = 25, LevelsPerGrowth = 3;

    private const int PartsPerLevel = 10;
    private const float HealthPerStep = 0.09f, DamagePerStep = 0.05f;

    /// <summary>Completing this campaign level earns the first parts of him.</summary>
    public int PartsFrom { get; init; }

    /// <summary>Completing this one earns the last.</summary>
    public int PartsUntil { get; init; }

    /// <summary>As strong from the start as the first hero is at this level, so that a late one can keep up.</summary>
    public int BornAt { get; init; } = 1;

    public float Health { get; init; } = 100;
    public float Damage { get; init; } = 1;
    public float CritChance { get; init; } = 5;

    /// <summary>What the level's reward makes of every hero who is there. Nobody is left behind on the bench.</summary>
    public static int LevelAt(int campaignLevel) => Math.Min(1 + campaignLevel / LevelsPerGrowth, MaxLevel);

    public static bool GrowsAfter(int campaignLevel) => LevelAt(campaignLevel) > LevelAt(campaignLevel - 1);

    public CharacterConfig ToCharacter(CharacterId id) => new()
    {
        Id = id,
        BaseDamage = 10,
        Levels = [.. Enumerable.Range(0, MaxLevel + 1).Select(level => new CharacterLevelConfig
        {
            Level = level,
            LevelUpPrice = Grants.Price(level == 0 ? PriceOfHero : 2 * Income.Of(level * LevelsPerGrowth)),
            Stats = [.. GetStats(level)],
        })],
    };

    public CharacterUnlockSequenceItemConfig ToUnlock(CharacterId id, float partsMultiplier) => new()
    {
        CharacterId = id,
        CampaignLevelRequired = PartsFrom,
        CharacterPartsRequired = (int)(PartsPerLevel * partsMultiplier) * (PartsUntil - PartsFrom + 1),
        CharacterPartsLevelReward = PartsPerLevel,
    };

    private int PriceOfHero => 12 * Income.Of(Math.Max(PartsUntil, 1));

    private IEnumerable<Stat> GetStats(int level)
    {
        // From where he was born to the level that all reach in the end.
        var step = BornAt - 1 + (MaxLevel - BornAt) * Math.Max(level - 1, 0) / (MaxLevel - 1f);
        yield return new(StatsUtility.BASE_HEALTH, MathF.Round(Health * (1 + HealthPerStep * step)));
        yield return new(StatsUtility.BASE_DAMAGE_MULTIPLIER, MathF.Round(Damage * (1 + DamagePerStep * step), 2));
        yield return new(StatsUtility.CRIT_CHANCE, CritChance);
        yield return new(StatsUtility.CRIT_VALUE, 0.5f);
    }
}
