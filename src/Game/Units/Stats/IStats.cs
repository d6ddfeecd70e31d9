namespace Arena.Game.Units.Stats;

public interface IStatsDecorator
{
    IReadOnlyList<Stat> GetStats(IReadOnlyList<Stat> incomingStats);
}

public interface IStats : IStatsDecorator
{
    void AddStat(Stat stat);

    /// <summary>0, and an error in the log, for a value that nobody has set.</summary>
    float GetStat(string name);
}

/// <summary>What the unit's level is worth.</summary>
public interface IUnitLevelStatsProvider
{
    int GetLevel();
    IReadOnlyList<Stat> GetStats();
}
