namespace Arena.Content.Interface.Kit;

/// <summary>Irregularities that are the same at every printing.</summary>
internal static class PrintNoise
{
    /// <summary>From 0 to 1.</summary>
    public static float Share(int seed)
    {
        var hash = (uint)seed * 2654435761u;
        hash = (hash ^ hash >> 15) * 2246822519u;
        hash = (hash ^ hash >> 13) * 3266489917u;
        return ((hash ^ hash >> 16) & 0xFFFFFF) / 16777216f;
    }

    /// <summary>From -1 to 1.</summary>
    public static float Swing(int seed) => Share(seed) * 2 - 1;

    /// <summary>A seed for a thing, by its name.</summary>
    public static int Seed(string name)
    {
        var seed = 7;
        foreach (var letter in name) seed = seed * 31 + letter;
        return (seed & int.MaxValue) % 8;
    }
}
