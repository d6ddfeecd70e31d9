using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Projectiles;

/// <summary>
/// Moves a projectile once a frame. A look-ahead ray shortens the step at a unit that it can hit, so that a fast one doesn't tunnel.
/// </summary>
public abstract class AbstractProjectileMovement : IProjectileMovement
{
    private const int MostHitsAhead = 8;

    private readonly RayHit[] _hitsAhead = new RayHit[MostHitsAhead];
    private bool _isMove;
    private bool _awaitsContact;

    public abstract IProjectileTarget? Target { get; }

    protected Projectile Projectile { get; private set; } = null!;
    protected Vector3 NextPosition { get; set; }

    protected Vector3 Position
    {
        get => Projectile.Transform.Position;
        set => Projectile.Transform.Position = value;
    }

    protected float FrameTime => Projectile.World.Clock.DeltaTime;

    public virtual void SetProjectile(Projectile projectile) => Projectile = projectile;

    public virtual void OnMoveStart()
    {
        NextPosition = Position;
        _isMove = true;
    }

    public virtual void OnMoveStop() => _isMove = false;

    public void Update()
    {
        if (_isMove) OnUpdate();
    }

    public void FixedUpdate()
    {
        _awaitsContact = false;
        if (_isMove) OnFixedUpdate();
    }

    protected abstract void OnUpdate();

    protected virtual void OnFixedUpdate()
    {
    }

    protected void StepTowards(Vector3 point, float speed) => Position = Vectors.MoveTowards(Position, point, speed * FrameTime);

    /// <summary>Covers one frame's distance.</summary>
    protected void Fly(Vector3 velocity) => FlyTo(Position + velocity * FrameTime);

    /// <summary>At a unit on the way it waits for the next physics step, which is what reports the contact.</summary>
    protected void FlyTo(Vector3 point)
    {
        if (_awaitsContact) return;
        NextPosition = point;
        _awaitsContact = FindColliderInFront(point - Position) && !Projectile.HasAutoExplodeComponent;
        Position = NextPosition;
    }

    /// <summary>
    /// Moves <see cref="NextPosition"/> back into the first unit on the way that can be hit. Returns whether there is one. On his skin the
    /// contact would come only when he stops running away.
    /// </summary>
    protected bool FindColliderInFront(Vector3 direction)
    {
        var world = Projectile.World;
        var layers = ~world.Layers[ArenaLayers.IgnoreRaycast].Mask;
        var count = world.Physics.RayAll(Position, direction, Vector3.Distance(Position, NextPosition), layers, _hitsAhead);
        foreach (var hit in _hitsAhead.AsSpan(0, count))
        {
            if (Projectile.IsWeapon(hit.Collider) || hit.Object.Get<IUnit>() is not { } unit || !Projectile.CanHit(unit)) continue;
            var way = direction.NormalizedOrZero();
            var depth = Vector3.Dot(unit.Body.ColliderCenter - hit.Point, way);
            NextPosition = hit.Point + way * Math.Clamp(depth, 0, unit.Body.Radius);
            return true;
        }

        return false;
    }
}
