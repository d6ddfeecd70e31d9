using Arena.Common.Metagame.Configuration.Assets;
using Arena.Content.Sounds;
using Arena.Game.Foundation;
using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Settings;

namespace Arena.Content.Settings;

/// <summary>Everything authored that the foundation stands on.</summary>
public static class FoundationSet
{
    /// <param name="settings">All settings of the game; <see cref="Settings"/> are those that are written here.</param>
    /// <param name="library">May still be making its sounds.</param>
    /// <param name="phrases">The same that texts are given, so that they hear of another language.</param>
    /// <param name="device">The system's language.</param>
    /// <param name="pools">Further things that the battle takes from pools.</param>
    public static FoundationContent Create(
        IEnumerable<ConfigEntry> settings, SoundLibrary library, LocalizedFrasesDatabase phrases, DeviceLanguage device,
        params IEnumerable<PoolableElementContainer> pools) => new()
    {
        Settings = settings,
        Cameras = Cameras.Manager(),
        Sounds = SoundTable.Sounds(),
        Music = SoundTable.Music(library),
        Effects = EffectPools.Effects(),
        Pools = new() { PoolableElements = [.. EffectPools.Elements(), .. pools] },
        Localization = Languages.Create(phrases),
        DeviceLanguage = device,
    };

    public static IEnumerable<ConfigEntry> Settings(GameConfig config, SoundLibrary library) =>
    [
        new(nameof(ConfigData.LoadSettings), new GameLoadSettings()),
        new(nameof(ConfigData.InputSettings), Controls.Create()),
        new(nameof(ConfigData.ServiceData), new ServiceData()),
        new(nameof(ConfigData.ResourcesViewSettings), Pictures.Resources()),
        new(nameof(ConfigData.Languages), Languages.Presets()),
        new(nameof(ConfigData.CameraConfig), Cameras.Orbits()),
        new(nameof(ConfigData.MusicSettings), SoundTable.Themes()),
        new(nameof(ConfigData.SoundsDatabase), SoundTable.Create(library)),
        new(nameof(ConfigData.GameConfig), config),
        new(nameof(ConfigData.AssetDatabase), Pictures.Of(config)),
    ];
}
