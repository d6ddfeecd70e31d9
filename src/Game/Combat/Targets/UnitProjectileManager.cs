using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Combat.Targets;

/// <summary>Hands out projectiles that wait to be started.</summary>
public sealed class UnitProjectileManager : UnitComponent
{
    private IPoolsManager _pools = null!;

    public void Construct(IPoolsManager pools) => _pools = pools;

    /// <summary>Null when the pool has no such projectile.</summary>
    public Projectile? Spawn(string type, DamageObject damage) => _pools.RetrieveElement<Projectile>(type)?.SetDamage(damage);
}
