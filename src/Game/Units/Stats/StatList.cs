namespace Arena.Game.Units.Stats;

internal static class StatList
{
    public static Stat? Find(this IReadOnlyList<Stat> stats, string name)
    {
        for (var i = 0; i < stats.Count; i++)
            if (stats[i].Name == name)
                return stats[i];
        return null;
    }

    public static float GetValue(this IReadOnlyList<Stat> stats, string name, ILogger logger)
    {
        if (stats.Find(name) is { } found) return found.Value;
        logger.Error($"Attemp to get uninitialized stat {name}. Returned 0");
        return 0;
    }
}
