namespace Arena.Game.Units.Stats;

/// <summary>Changes values on their way to who asks for them. Each value takes the first operation that names it.</summary>
public sealed class UpdateStatsDecorator(params ReadOnlySpan<StatOperationModel> operations) : IStatsDecorator
{
    private readonly StatOperationModel[] _operations = operations.ToArray();

    public IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat> incomingStats) => [.. incomingStats.Select(Change)];

    private Stat Change(Stat stat) =>
        new(stat.Name, Array.Find(_operations, operation => operation.Name == stat.Name)?.DoOperation(stat.Value) ?? stat.Value);
}
