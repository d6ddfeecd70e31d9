using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Projectiles;

/// <summary>
/// Take it from its pool, set it up, start it. It returns to the pool when its lifetime ends or, with stop-on-hit, at its first hit.
/// </summary>
public sealed class Projectile : ProgressivePoolObject, IUpdate, IFixedUpdate, ITriggerListener
{
    private Collider[] _inBlast = new Collider[64];
    private IEffectsPoolsManger _effects = null!;
    private ISoundsManager _sounds = null!;
    private IProjectileMovement? _movement;
    private DamageObject? _damage;
    private string _hitEffect = SpawnerConstants.HitEffect;
    private bool _stopOnHit;

    /// <summary>If set, the only unit that a contact can hit.</summary>
    public IUnit? SelectedTarget { get; set; }

    /// <summary>If false, it hits only its selected target.</summary>
    public bool MustHit { get; private set; } = true;

    /// <summary>If false, it passes through enemies.</summary>
    public bool MustHitEnemy { get; private set; } = true;

    /// <summary>It hits only by exploding; see <see cref="ExplodeNear"/>.</summary>
    public bool HasAutoExplodeComponent => Object.Get<ExplodeNearTargetComponent>() is { IsEnabled: true };

    private bool HitsSelectedTargetOnly => SelectedTarget is not null && !HasAutoExplodeComponent;

    public void Construct(IEffectsPoolsManger effectsPoolsManger, ISoundsManager sounds) =>
        (_effects, _sounds) = (effectsPoolsManger, sounds);

    /// <summary>Stores a copy.</summary>
    public Projectile SetDamage(DamageObject damage)
    {
        // The token survives copying, so a unit's last hit can be traced back to this shot.
        _damage = new(damage) { TemporaryData = { Token = new() } };
        SetExplosionEffect(damage.Effects.Effect.Tag);
        return SetHitConditions(mustHit: true, hitEnemy: true);
    }

    public Projectile SetHitConditions(bool mustHit, bool hitEnemy)
    {
        (MustHit, MustHitEnemy) = (mustHit, hitEnemy);
        return this;
    }

    public Projectile SetMovement(IProjectileMovement movement)
    {
        SelectedTarget = null;
        _movement = movement;
        movement.SetProjectile(this);
        return this;
    }

    public void SetExplosionEffect(string explosionEffectTag)
    {
        if (explosionEffectTag.Length > 0) _hitEffect = explosionEffectTag;
    }

    /// <summary>Has it explode near a point instead of hitting whatever it touches. Good for one flight.</summary>
    public ExplodeNearTargetComponent ExplodeNear(IProjectileTarget target)
    {
        var fuse = Object.Get<ExplodeNearTargetComponent>() ?? Object.Add<ExplodeNearTargetComponent>();
        fuse.Arm(this, target, _sounds);
        return fuse;
    }

    public void StartMovement() => StartMovement(Transform.Position, Transform.Rotation, stopOnHit: true);

    public void StartMovement(Vector3 position, Vector3 direction, bool stopOnHit) =>
        StartMovement(position, Rotations.Look(direction), stopOnHit);

    public void StartMovement(Vector3 position, Quaternion rotation, bool stopOnHit)
    {
        _stopOnHit = stopOnHit;
        Transform.Position = position;
        Transform.Rotation = rotation;
        var collider = Object.Require<Collider>();
        collider.IsTrigger = true;
        collider.IsEnabled = true;
        _movement?.OnMoveStart();
    }

    public void Update(float deltaTime) => _movement?.Update();
    public void FixedUpdate(float deltaTime) => _movement?.FixedUpdate();

    public void OnTriggerEnter(Collider own, Collider other)
    {
        if (own.Object == Object && !HasAutoExplodeComponent && !IsWeapon(other) && TryHit(other.Object)) TryStopMovement();
    }

    /// <summary>Whether it would hurt this unit if they met.</summary>
    public bool CanHit(IUnit unit)
    {
        if (_damage is not { TemporaryData: var shot }) return false;
        if (HitsSelectedTargetOnly) return unit == SelectedTarget;
        return MustHit && unit != shot.Inflictor && unit.Stats.LastHit?.Damage.TemporaryData.Token != shot.Token
            && (MustHitEnemy || unit.Team != UnitType.Enemy);
    }

    public void Explode(float splashRadius)
    {
        var center = Transform.Position;
        var count = splashRadius > 0 ? FindCollidersInBlast(center, splashRadius) : 0;
        var hasHitUnit = false;
        for (var i = 0; i < count; i++)
            if (_inBlast[i].IsAlive() && TryHit(_inBlast[i].Object))
                hasHitUnit |= _inBlast[i].Object.Get<IUnit>() is not null;
        if (!hasHitUnit && _damage?.TemporaryData.Inflictor is { } shooter && shooter.IsAlive())
            shooter.CombatManager.TellMissed(_damage, center);
        _effects.RetrieveElement<EffectPoolableElement>(_hitEffect, effect => effect.Transform.Position = center);
        TryStopMovement();
    }

    /// <summary>Does nothing once the shooter is destroyed: damage goes through the shooter's combat manager.</summary>
    public void SendDamage(IUnit unit)
    {
        if (_damage?.TemporaryData.Inflictor is { } shooter && shooter.IsAlive() && shooter != unit)
            shooter.CombatManager.SendDamage(_damage, [unit]);
    }

    protected override void Reset()
    {
        base.Reset();
        _hitEffect = SpawnerConstants.HitEffect;
        if (Object.Get<Rigidbody>() is { } body) body.Velocity = Vector3.Zero;
        var collider = Object.Require<Collider>();
        collider.IsEnabled = false;
        collider.IsTrigger = false;
        _movement?.OnMoveStop();
    }

    /// <summary>Returns whether it hit. Breakable objects are hit like units.</summary>
    private bool TryHit(SceneObject found)
    {
        if (_damage is null) return false;
        if (found.Get<IUnit>() is { } unit)
        {
            if (!CanHit(unit)) return false;
            SendDamage(unit);
            return true;
        }

        if (!MustHit || HitsSelectedTargetOnly || found.Get<IDamagable>() is not { } thing) return false;
        thing.TakeHit(_damage);
        return true;
    }

    private int FindCollidersInBlast(Vector3 center, float radius)
    {
        int count;
        while ((count = World.Physics.OverlapSphere(center, radius, LayerMask.All, _inBlast)) == _inBlast.Length)
            _inBlast = new Collider[2 * count];
        return count;
    }

    private void TryStopMovement()
    {
        if (!_stopOnHit) return;
        _movement?.OnMoveStop();
        ReturnElement();
    }

    internal static bool IsWeapon(Collider collider) => collider.Object.GetInParents<WeaponController>() is not null;
}
