namespace Arena.Game.Units.Stats;

/// <summary>Values as they were set last, in objects of its own: what was authored stays as it is.</summary>
public sealed class StatsCollection(IReadOnlyList<string> names, ILogger logger) : IStats
{
    private readonly List<Stat> _stats = [.. names.Select(name => new Stat(name, 0))];

    public void AddStat(Stat stat) => UpdateStat(stat.Name, stat.Value);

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
