namespace Arena.Game.Units.Stats;

/// <summary>Holds copies of the stats that it is given, so authored values are never changed.</summary>
public sealed class StatsCollection(IEnumerable<Stat> stats, ILogger logger) : IStats
{
    private readonly List<Stat> _stats = [.. stats.Select(stat => new Stat(stat.Name, stat.Value))];

    public void AddStat(Stat stat) => UpdateStat(stat);
    public void UpdateStat(Stat stat) => UpdateStat(stat.Name, stat.Value);

    public void UpdateStat(string name, float value)
    {
        if (_stats.Find(name) is { } known) known.Value = value;
        else _stats.Add(new(name, value));
    }

    public void RemoveStat(Stat stat)
    {
        if (_stats.Find(stat.Name) is { } known) _stats.Remove(known);
    }

    public IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat> incomingStats) => _stats;
    public float GetStat(string name) => _stats.GetValue(name, logger);
}
