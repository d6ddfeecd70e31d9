using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Projectiles;

/// <summary>
/// Steps from point to point. Each physics step says where the next one is, and cuts it short at somebody whom the projectile would hit:
/// a fast one must not jump over him.
/// </summary>
public abstract class AbstractProjectileMovement : IProjectileMovement
{
    private bool _isMove;

    public abstract IProjectileTarget? Target { get; }

    protected Projectile Projectile { get; private set; } = null!;
    protected Vector3 NextPosition { get; set; }

    protected Vector3 Position
    {
        get => Projectile.Transform.Position;
        set => Projectile.Transform.Position = value;
    }

    protected float FrameTime => Projectile.World.Clock.DeltaTime;
    protected float StepTime => Projectile.World.Clock.FixedDeltaTime;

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
        if (_isMove) OnFixedUpdate();
    }

    protected abstract void OnUpdate();
    protected abstract void OnFixedUpdate();

    protected void StepTowards(Vector3 point, float speed) => Position = Vectors.MoveTowards(Position, point, speed * FrameTime);

    protected void FindColliderInFront()
    {
        var world = Projectile.World;
        var layers = ~world.Layers[ArenaLayers.IgnoreRaycast].Mask;
        var distance = Vector3.Distance(Position, NextPosition);
        if (!world.Physics.Ray(Position, Projectile.Transform.Forward, distance, layers, out var hit)) return;
        if (!Projectile.IsWeapon(hit.Collider) && hit.Object.Get<IUnit>() is { } unit && Projectile.CanHit(unit)) NextPosition = hit.Point;
    }
}
