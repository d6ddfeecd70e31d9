namespace Arena.Game.Foundation.Settings;

/// <summary>The icons of what the player can own.</summary>
public sealed class ResourcesViewSettings
{
    public required Sprite DefaultIcon { get; set; }
    public List<ResourceViewConfig> ResourceViewConfigs { get; set; } = [];

    public ResourceViewConfig? GetConfig(ResourceId id) => ResourceViewConfigs.Find(config => config.Id == id);

    public Sprite? GetIcon(ResourceId id) => GetConfig(id) is { } config ? config.Icon : DefaultIcon;
}

/// <summary>Without an icon the resource shows none, not the default one.</summary>
public sealed record ResourceViewConfig(ResourceId Id, Sprite? Icon);
