using Arena.Game.Skills.Passive;
using Arena.Game.Units.Stats;
using static Arena.Game.Units.Stats.StatsUtility;

namespace Arena.Content.Skills;

/// <summary>Skills that work by themselves. Each is named after what the player obtains.</summary>
internal static class Passives
{
    public static PassiveSkillModel MoreCriticalHits(SkillId id) => Stats(id, new StatOperationModel(CRIT_CHANCE, StatOperation.Plus, 12));

    public static PassiveSkillModel HarderBlows(SkillId id) =>
        Stats(id, new StatOperationModel(BASE_DAMAGE_MULTIPLIER, StatOperation.Multiplie, 1.15f));

    /// <summary>Every fifth blow gives back a third of what it takes.</summary>
    public static PassiveSkillModel HealingBlows(SkillId id) => Stats(
        id, new(VAMPIRISM_CHANCE, StatOperation.Plus, 20), new(VAMPIRISM_VALUE, StatOperation.Plus, 0.33f));

    public static PassiveSkillModel PowerFromCombos(SkillId id, float bonus = 0.5f) => Stats(
        id, new StatOperationModel(ATTACK_POWER_COMBO_BONUS_SCALER, StatOperation.Plus, bonus));

    /// <summary>Launchers and power strikes also hit those who stand around.</summary>
    public static PassiveSkillModel ShockWaves(SkillId id) =>
        Stats(id, new StatOperationModel(AIR_LAUNCH_BONUS_ATTACK, StatOperation.Plus, 100));

    /// <summary>Blows earn more power while only a third of the health is left: twice as much with a bonus of 1.</summary>
    public static PassiveSkillModel PowerFromPain(SkillId id, float bonus = 1) =>
        new ExtraAttackPowerForHealthModel { Key = id!, HealthForEnable = 0.34f, AttackPowerBonus = bonus };

    /// <summary>Two blows are taken, the third does next to nothing and is answered.</summary>
    public static PassiveAbility Counter(SkillId id, UnitCounterReactionConfig reaction, UnitAttribute canCounter) => new(
        new CounterReactionPassiveSkillModel
        {
            Key = id!,
            ReactionType = reaction.CounterReaction,
            TemporarryAttributes = [canCounter, UnitAttributesUtility.MeleeBlocking],
            ConditionToTrigger = DamageChains.AnyHitExcept(DamageAttributesUtility.KnockDown, on: new UnitAndCondition()),
            Priority = Priorities.HeavyBlow,
            AttemptsQuantityForLaunch = 1,
            Cooldown = 4,
        },
        reaction);

    private static SetStatsModel Stats(SkillId id, params StatOperationModel[] operations) => new() { Key = id!, Stats = operations };
}
