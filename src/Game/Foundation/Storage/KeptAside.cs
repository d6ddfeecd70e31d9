namespace Arena.Game.Foundation.Storage;

/// <summary>Unreadable values are kept for a later version or for a rescue by hand. None of them is ever overwritten.</summary>
public static class KeptAside
{
    /// <summary>The first of name, name2, name3 ... that is free or holds this very value.</summary>
    public static string KeyFor(string name, string value, Func<string, string> read) =>
        Enumerable.Range(1, int.MaxValue)
            .Select(number => number == 1 ? name : name + number)
            .First(key => read(key) is var kept && (kept.Length == 0 || kept == value));
}
