namespace Arena.Game.Units.Stats;

/// <summary>Names of the values that passive skills may change.</summary>
public static class StatsUtility
{
    public const string GROUND_HIT_DURATION = "groundHitDuration";
    public const string BASE_HEALTH = "baseHealth";
    public const string BASE_DAMAGE = "baseDamage";
    public const string BASE_DAMAGE_MULTIPLIER = "baseDamageMultiplier";
    public const string VAMPIRISM_CHANCE = "vampirismChance";
    public const string VAMPIRISM_VALUE = "vampirismValue";
    public const string CRIT_VALUE = "critValue";
    public const string CRIT_CHANCE = "critChance";
    public const string ATTACK_POWER_HEALTH_BONUS_SCALER = "attackPowerBonusScaler";
    public const string ATTACK_POWER_COMBO_BONUS_SCALER = "attackPowerComboBonusScaler";
    public const string AIR_LAUNCH_BONUS_ATTACK = "airLaunchBonusAttack";
    public const string KNOCK_OFF_THROW_SKILL = "knockOffOnThrowSkill";

    public static IReadOnlyList<string> Names { get; } =
    [
        GROUND_HIT_DURATION, BASE_HEALTH, BASE_DAMAGE, BASE_DAMAGE_MULTIPLIER, VAMPIRISM_CHANCE, VAMPIRISM_VALUE, CRIT_VALUE, CRIT_CHANCE,
        ATTACK_POWER_HEALTH_BONUS_SCALER, ATTACK_POWER_COMBO_BONUS_SCALER, AIR_LAUNCH_BONUS_ATTACK, KNOCK_OFF_THROW_SKILL,
    ];
}

/// <summary>Names of the values that stay as the preset has them.</summary>
public static class StaticStatsUtility
{
    public const string HIT_Z_RANGE = "hitZRange";
    public const string ATTACK_Z_RANGE = "attackZRange";
    public const string DEFENCE_DAMAGE_SCALE = "defDamageDecrease";
    public const string KNOCK_DOWN_UP_FORCE = "knockdownUpForce";
    public const string KNOCK_DOWN_FORWARD_FORCE = "knockdownForwardForce";
    public const string DEFENCE_DURATION = "hitDefenceDuration";
    public const string DEATH_DELAY = "deathDelay";

    // In the order in which a new preset lists them.
    public static IReadOnlyList<string> Names { get; } =
    [
        HIT_Z_RANGE, ATTACK_Z_RANGE, DEFENCE_DAMAGE_SCALE, KNOCK_DOWN_FORWARD_FORCE, KNOCK_DOWN_UP_FORCE, DEFENCE_DURATION, DEATH_DELAY,
    ];
}
