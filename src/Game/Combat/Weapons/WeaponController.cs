using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Combat.Weapons;

/// <summary>A weapon in a hand or on the ground.</summary>
public abstract class WeaponController : Component, ICollisionListener
{
    /// <summary>So long the muzzle takes its flash along, whatever the shot does to the gun. Smoke stays where it is.</summary>
    private const float FlashTime = 0.1f;

    private IPoolsManager _pools = null!;
    private ISoundsManager _sounds = null!;
    private WeaponPreset? _preset;
    private Rigidbody? _rigidBody;
    private Collider? _bodyCollider;
    private Collider? _detectTrigger;
    private bool _isEquipped;

    /// <summary>Touched something solid.</summary>
    public event Action<SceneObject>? CollisionInvoked;

    public WeaponPreset Preset => _preset ?? throw new InvalidOperationException($"{this} was made without a preset.");

    // A template may name parts of its children; the weapon's own object is the default.
    public Rigidbody Rigidbody
    {
        get => _rigidBody ??= Object.Require<Rigidbody>();
        init => _rigidBody = value;
    }

    public Collider BodyCollider
    {
        get => _bodyCollider ??= Object.Require<BoxCollider>();
        init => _bodyCollider = value;
    }

    /// <summary>The trigger by which units notice a weapon on the ground.</summary>
    public Collider DetectTrigger
    {
        get => _detectTrigger ??= Object.Require<SphereCollider>();
        init => _detectTrigger = value;
    }

    // Where the hands grip the weapon, if its template marks that.
    public Transform? RightArm { get; init; }
    public Transform? LeftArm { get; init; }

    public Transform? MuzzleFlashPosition { get; init; }
    public Transform MuzzleFlash => MuzzleFlashPosition ?? Transform;

    public WeaponLaser? Laser { get; init; }

    public bool EnableLaser
    {
        get => Laser is { IsOn: true };
        set
        {
            if (Laser is not null) Laser.IsOn = value;
        }
    }

    /// <summary>Held still by a hand, or loose.</summary>
    public bool IsEquipped
    {
        get => _isEquipped;
        set
        {
            _isEquipped = value;
            Object.Get<WeaponLook>()?.Show(value);
            if (!value)
            {
                EnableLaser = false;
                Object.SetParent(null);
            }

            Rigidbody.IsKinematic = value;
            Rigidbody.UsesGravity = !value;
            BodyCollider.IsEnabled = !value;
            DetectTrigger.IsEnabled = !value;
        }
    }

    public void Construct(IPoolsManager pools, ISoundsManager sounds) => (_pools, _sounds) = (pools, sounds);

    public void SetPreset(WeaponPreset preset)
    {
        _preset = preset;
        Laser?.SetMaxDistance(preset.LaserMaxDistance);
    }

    public abstract void Aim(Vector3 target);
    public abstract void StopAim();

    /// <summary>Null from a weapon that does not shoot, or when the pool has no such projectile.</summary>
    public abstract Projectile? Shoot(
        string type, DamageObject dmg, IProjectileMovement projectileMovement, float spreadRadius, float distance);

    public Projectile? Shoot(string type, DamageObject dmg, IProjectileMovement projectileMovement, Vector3 from, Quaternion rotate)
    {
        if (SpawnProjectile(type, dmg, projectileMovement) is not { } projectile) return null;
        projectile.StartMovement(from, rotate, stopOnHit: true);
        PlayShot();
        return projectile;
    }

    public Projectile? SpawnProjectile(string type, DamageObject dmg, IProjectileMovement movement) =>
        _pools.RetrieveElement<Projectile>(type)?.SetDamage(dmg).SetMovement(movement);

    void ICollisionListener.OnCollisionEnter(Collider own, Collider other) => CollisionInvoked?.Invoke(other.Object);

    private void PlayShot()
    {
        if (Preset.MuzzleFlashName.Length > 0
            && _pools.RetrieveElement<ProgressivePoolObject>(Preset.MuzzleFlashName, PutAtMuzzle) is { } flash)
            StartRoutine(World.StartLerp(FlashTime, _ => PutAtMuzzle(flash)));
        _sounds.PlaySFXAtPosition(Preset.ShootSound, MuzzleFlash.Position);
    }

    private void PutAtMuzzle(ProgressivePoolObject flash)
    {
        flash.Transform.Position = MuzzleFlash.Position;
        flash.Transform.Rotation = MuzzleFlash.Rotation;
    }
}
