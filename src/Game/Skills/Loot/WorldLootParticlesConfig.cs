namespace Arena.Game.Skills.Loot;

public sealed class WorldLootParticlesConfig
{
    public List<ResourceLootParticle> Settings { get; set; } = [];

    /// <summary>Empty for a resource that isn't shown.</summary>
    public string GetResourceParticleKey(ResourceId resource) => Settings.Find(entry => entry.ResourceType.Id == resource)?.Key ?? "";
}
