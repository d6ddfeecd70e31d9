using System.Numerics;
using Arena.Engine.Physics;
using Arena.Engine.Scenes;
using Arena.Game.Combat.Damage;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Combat.Weapons;

/// <summary>A weapon in a hand or on the ground.</summary>
public abstract class WeaponController : Component
{
    /// <summary>Touched something solid.</summary>
    public abstract event Action<SceneObject>? CollisionInvoked;

    public abstract WeaponPreset Preset { get; }
    public abstract Rigidbody Rigidbody { get; }
    public abstract Collider BodyCollider { get; }

    /// <summary>By this units notice a weapon on the ground.</summary>
    public abstract Collider DetectTrigger { get; }

    public abstract Transform MuzzleFlashPosition { get; }

    /// <summary>Held still by a hand, or loose.</summary>
    public abstract bool IsEquipped { get; set; }

    public abstract void Aim(Vector3 target);
    public abstract void StopAim();

    /// <summary>Nothing from a weapon that does not shoot, or when the pool has no such projectile.</summary>
    public abstract Projectile? Shoot(string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance);
}
