namespace Arena.Game.Units.Stats;

/// <summary>Values that go through decorators, one after the other, before anybody sees them.</summary>
public sealed class UnitDecoratedStatsCollection(StatsCollection defaultStats, ILogger logger) : IStats
{
    private readonly List<IStatsDecorator> _decorators = [];

    public IReadOnlyList<Stat> AllStats
    {
        get
        {
            var stats = defaultStats.GetStats([]);
            foreach (var decorator in _decorators) stats = decorator.GetStats(stats);
            return stats;
        }
    }

    public IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat> incomingStats) => AllStats;
    public void AddStat(Stat stat) => defaultStats.AddStat(stat);
    public void RemoveStat(Stat stat) => defaultStats.RemoveStat(stat);
    public void AddDecoratorAtStart(IStatsDecorator decorator) => _decorators.Insert(0, decorator);
    public void AddDecoratorAtEnd(IStatsDecorator decorator) => _decorators.Add(decorator);
    public void RemoveDecorator(IStatsDecorator decorator) => _decorators.Remove(decorator);
    public float GetStat(string name) => AllStats.GetValue(name, logger);
}
