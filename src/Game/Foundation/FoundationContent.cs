using Arena.Game.Foundation.Localization;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation;

/// <summary>What content hands to the services that the whole game stands on.</summary>
public sealed record FoundationContent
{
    public required IEnumerable<ConfigEntry> Settings { get; init; }

    /// <summary>With a sounds manager.</summary>
    public required Template Sounds { get; init; }

    /// <summary>With a music manager and its sources.</summary>
    public required Template Music { get; init; }

    public required EffectsDictionaryStorage Effects { get; init; }
    public required PoolableElementsStorage Pools { get; init; }
    public required LocalizationSettings Localization { get; init; }
    public required DeviceLanguage DeviceLanguage { get; init; }
    public EncryptionSettings Encryption { get; init; } = new();
    public GameSettings GameSettings { get; init; } = new();
}
