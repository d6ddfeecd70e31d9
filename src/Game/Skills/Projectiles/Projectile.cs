using System.Numerics;
using Arena.Game.Combat.Damage;
using Arena.Game.Foundation.Pools;
using Arena.Game.Units;

namespace Arena.Game.Skills.Projectiles;

/// <summary>Flies and hits. Take it from its pool, set it up, start it.</summary>
public abstract class Projectile : ProgressivePoolObject
{
    /// <summary>The only one whom it can touch.</summary>
    public abstract IUnit? SelectedTarget { get; set; }

    /// <summary>Keeps a copy of its own.</summary>
    public abstract Projectile SetDamage(DamageObject damage);

    public abstract Projectile SetHitConditions(bool mustHit, bool hitEnemy);
    public abstract Projectile SetMovement(IProjectileMovement movement);
    public abstract void SetExplosionEffect(string explosionEffectTag);
    public abstract void StartMovement(Vector3 position, Quaternion rotation, bool stopOnHit);
    public abstract void StartMovement(Vector3 position, Vector3 direction, bool stopOnHit);

    /// <summary>Whether it would hurt this unit if they met.</summary>
    public abstract bool CanHit(IUnit unit);

    public abstract void Explode(float splashRadius);
}
