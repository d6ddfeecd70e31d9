namespace Arena.Common.Metagame.State;

public sealed class InAppPurchaseStatsState
{
    public int Count { get; set; }
    public double TotalUSD { get; set; }
}

public sealed class InternalStatsState
{
    /// <summary>Event counters by name; a missing name counts as 0.</summary>
    public Dictionary<string, int> Data { get; set; } = [];
}

public sealed class TutorialProgressState
{
    public List<string> CompletedSequences { get; set; } = [];
}
