namespace Arena.Content.Arenas;

/// <summary>All places to fight in.</summary>
public static class ArenaList
{
    public static IReadOnlyList<ArenaScenery> All { get; } = [new Rooftop(), new Market(), new Harbour(), new Subway(), new Site()];

    public static ArenaScenery Named(string name) =>
        All.FirstOrDefault(place => place.Name == name)
        ?? throw new KeyNotFoundException($"There is no arena '{name}'. Known are: {string.Join(", ", All)}.");
}
