namespace Arena.Game.Units;

/// <summary>The values that a kind of unit brings along. Those of its level outrank the dynamic ones.</summary>
public sealed class UnitStats
{
    public List<Stat> StaticStats { get; set; } = [.. StaticStatsUtility.Names.Select(name => new Stat(name, 0))];
    public List<Stat> DynamicStats { get; set; } = [new(StatsUtility.GROUND_HIT_DURATION, 0)];
}
