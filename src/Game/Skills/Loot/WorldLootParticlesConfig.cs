using System.Numerics;
using Arena.Engine;
using Arena.Engine.Maths;
using Arena.Engine.Physics;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Settings;
using Arena.Game.Foundation.Values;

namespace Arena.Game.Skills.Loot;

public sealed class WorldLootParticlesConfig
{
    public List<ResourceLootParticle> Settings { get; set; } = [];

    /// <summary>Empty for a resource that isn't shown.</summary>
    public string GetResourceParticleKey(ResourceId resource) => Settings.Find(entry => entry.ResourceType == resource)?.Key ?? "";
}
