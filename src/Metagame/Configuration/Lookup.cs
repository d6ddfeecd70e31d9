namespace Arena.Common.Metagame.Configuration;

/// <summary>The ways in which an entry of an authored list is found.</summary>
public static class Lookup
{
    /// <summary>The one entry that fits. Two of them are a mistake of the author and fail too.</summary>
    /// <param name="entries">Where to look.</param>
    /// <param name="isMatch">Tells the entry.</param>
    /// <param name="relation">How <paramref name="key"/> belongs to the entry, for the error's text.</param>
    /// <param name="key">What was asked for.</param>
    public static T GetSingle<T>(this IEnumerable<T> entries, Func<T, bool> isMatch, string relation, object key)
        where T : class =>
        entries.SingleOrDefault(isMatch) ?? throw NotFound<T>(relation, key);

    /// <summary>The last entry whose level was reached.</summary>
    public static T GetReached<T>(
        this IList<T> entries, Func<T, int> getLevel, int level, string relation = "for campaign level") where T : class
    {
        for (var i = entries.Count - 1; i >= 0; i--)
            if (getLevel(entries[i]) <= level)
                return entries[i];
        throw NotFound<T>(relation, level);
    }

    /// <summary>One entry a level, over and over from the first. An empty entry gives the last one.</summary>
    public static T GetInTurn<T>(this IList<T> entries, int level) where T : class
    {
        if (entries.Count == 0) throw new ArgumentOutOfRangeException(nameof(entries), $"There is no {typeof(T).Name} to take in turn");
        return entries[(level - 1) % entries.Count] ?? entries[^1];
    }

    private static ConfigurationException NotFound<T>(string relation, object key) =>
        new($"Can't find {typeof(T).Name} {relation} {key}");
}
