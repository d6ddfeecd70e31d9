namespace Arena.Game.Foundation.Settings;

/// <summary>Names a resource in the settings of an effect or a view.</summary>
public readonly record struct ResourceType(string? Resource)
{
    public ResourceId Id => new(Resource);

    public static implicit operator ResourceId(ResourceType type) => type.Id;
    public static implicit operator ResourceType(ResourceId id) => new(id.Id);
}
