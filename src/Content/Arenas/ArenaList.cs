using Arena.Content.Arenas.Light;

namespace Arena.Content.Arenas;

/// <summary>All places to fight in.</summary>
public static class ArenaList
{
    /// <summary>Each once, in the light in which the story first comes there.</summary>
    public static IReadOnlyList<ArenaScenery> All { get; } =
    [
        new Rooftop(RooftopLight.Dusk), new Market(MarketLight.Night), new Harbour(HarbourLight.Morning),
        new Subway(SubwayLight.Lamps), new Site(SiteLight.Noon),
    ];

    /// <summary>The same at other times of day. Their names say when: "harbour, sunset".</summary>
    public static IReadOnlyList<ArenaScenery> AtOtherTimes { get; } =
    [
        new Rooftop(RooftopLight.Morning), new Rooftop(RooftopLight.Night),
        new Market(MarketLight.Morning), new Market(MarketLight.Sunset),
        new Harbour(HarbourLight.Sunset), new Harbour(HarbourLight.Night),
        new Subway(SubwayLight.Morning), new Subway(SubwayLight.Night),
        new Site(SiteLight.Sunset), new Site(SiteLight.Night),
    ];

    public static IEnumerable<ArenaScenery> InEveryLight => All.Concat(AtOtherTimes);

    public static ArenaScenery Named(string name) =>
        InEveryLight.FirstOrDefault(place => place.Name == name)
        ?? throw new KeyNotFoundException($"There is no arena '{name}'. Known are: {string.Join("; ", InEveryLight)}.");
}
