using Arena.Game.Foundation;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Pools;

namespace Arena.Content;

/// <summary>Everything authored that the foundation stands on.</summary>
public static class FoundationSet
{
    /// <param name="settings">All settings of the game.</param>
    /// <param name="library">May still be making its sounds.</param>
    /// <param name="phrases">The same that texts are given, so that they hear of another language.</param>
    /// <param name="device">The system's language.</param>
    /// <param name="pools">Further things that the battle takes from pools.</param>
    public static FoundationContent Create(
        IEnumerable<ConfigEntry> settings, SoundLibrary library, LocalizedFrasesDatabase phrases, DeviceLanguage device,
        params IEnumerable<PoolableElementContainer> pools) => new()
        {
            Settings = settings,
            Sounds = SoundTable.Sounds(),
            Music = SoundTable.Music(library),
            Effects = EffectPools.Effects(),
            Pools = new() { PoolableElements = [.. EffectPools.Elements(), .. pools] },
            Localization = Languages.Create(phrases),
            DeviceLanguage = device,
        };
}
