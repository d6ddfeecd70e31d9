using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Loot;

public sealed class SpawnLootManager(World world, IPoolsManager pools, SpawnLootSettings settings) : ISpawnLootManager
{
    /// <summary>The pieces leave in a ring.</summary>
    public void Spawn(ResourceId resource, Vector3 point, int count, Transform target, Vector3 targetOffset)
    {
        if (settings.Config.GetResourceParticleKey(resource) is not { Length: > 0 } key) return;
        var pieces = Math.Min(count, settings.MaxSpawnCount);
        for (var i = 0; i < pieces; i++)
        {
            var force = settings.ThrowForce.GetRandom(world.Random);
            var rise = settings.TopDropAngle.GetRandom(world.Random);
            var direction = new Vector3(1 - rise, rise, 0).NormalizedOrZero();
            SpawnLoot(key, Vector3.Transform(force * direction, Rotations.Euler(0, 360f / pieces * i, 0)), point, target, targetOffset);
        }
    }

    public void SpawnLoot(string key, Vector3 force, Vector3 initialPosition, Transform target, Vector3 targetOffset)
    {
        if (pools.RetrieveElement<WorldLoot>(key) is not { } piece) return;
        piece.Transform.Position = initialPosition;
        piece.Object.Require<Rigidbody>().AngularVelocity = Vector3.UnitY * settings.EulerRotation.GetRandom(world.Random);
        piece.Throw(target, targetOffset, force, settings.CycleDuration);
    }
}

/// <summary>Ranges are written in either order.</summary>
public sealed class SpawnLootSettings : AuthoredAsset
{
    public WorldLootParticlesConfig Config { get; set; } = new();

    /// <summary>The most pieces for one kind of resource.</summary>
    public int MaxSpawnCount { get; set; } = 5;

    public Vector2 ThrowForce { get; set; } = new(3, 5);

    /// <summary>How steeply a piece flies up, from 0 to 1.</summary>
    public Vector2 TopDropAngle { get; set; } = new(0.1f, 0.4f);

    /// <summary>Spin about the vertical.</summary>
    public Vector2 EulerRotation { get; set; }

    public LootCycle CycleDuration { get; set; } = new(0.6f, 0.3f, 0.5f);
}

/// <param name="ResourceType">What drops.</param>
/// <param name="Key">Name of the pool of its pieces.</param>
public sealed record ResourceLootParticle(ResourceType ResourceType, string Key);
