namespace Arena.Game.Units.Stats;

/// <summary>Named values of a unit. One that it does not have reads as 0.</summary>
public interface IUnitStats
{
    UnitPreset Preset { get; }
    IStats DynamicStats { get; }
    IStats StaticStats { get; }
    LastHitData? LastHit { get; set; }
    LastAttack? LastAttack { get; set; }

    /// <summary>Also sets health and attack power. Decorators that were added before are gone.</summary>
    void InitStats(UnitPreset preset, IUnitLevelStatsProvider levelStats, UnitType unitType);

    float GetStat(string statName);
    float GetStaticStat(string statName);
    void RemoveModificator(UpdateStatsDecorator decorator);

    /// <summary>Works before all others: for what is added.</summary>
    void AddFirstModificator(UpdateStatsDecorator decorator);

    /// <summary>Works after all others: for what is multiplied.</summary>
    void AddLastModificator(UpdateStatsDecorator decorator);
}

/// <param name="Damage">The unit's own copy of the hit that it took last.</param>
/// <param name="DeathId">Which death the hit would lead to.</param>
/// <param name="Time">Scaled game time.</param>
public sealed record LastHitData(DamageObject Damage, int DeathId, double Time);

public sealed record LastAttack(IReadOnlyList<IUnit> Targets);
