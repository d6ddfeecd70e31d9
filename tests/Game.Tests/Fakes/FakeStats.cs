/*
 * Serves unit stats from a plain dictionary that a test fills, and keeps the decorators it is
 * given in a list without applying them to the values.
 */
using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Fakes;

public sealed class FakeStats : IUnitStats
{
    public Dictionary<string, float> Values { get; } = [];
    public UnitPreset Preset { get; set; } = null!;
    public IStats DynamicStats => throw new NotSupportedException();
    public IStats StaticStats => throw new NotSupportedException();
    public LastHitData? LastHit { get; set; }
    public LastAttack? LastAttack { get; set; }
    public List<UpdateStatsDecorator> Decorators { get; } = [];

    public void InitStats(UnitPreset preset, IUnitLevelStatsProvider levelStats, UnitType unitType) => Preset = preset;
    /// <summary>
    /// A name that was not filled in reads as 0. GetStaticStat reads the same dictionary, so the
    /// two cannot differ.
    /// </summary>
    public float GetStat(string statName) => Values.GetValueOrDefault(statName);
    public float GetStaticStat(string statName) => Values.GetValueOrDefault(statName);
    public void RemoveModificator(UpdateStatsDecorator decorator) => Decorators.Remove(decorator);
    /// <summary>
    /// Goes in at the front, while AddLastModificator appends, so the list shows the order.
    /// </summary>
    public void AddFirstModificator(UpdateStatsDecorator decorator) => Decorators.Insert(0, decorator);
    public void AddLastModificator(UpdateStatsDecorator decorator) => Decorators.Add(decorator);
}
