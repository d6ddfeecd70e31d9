using System.Diagnostics;
using Arena.Game.Skills.Motion;

namespace Arena.Game.Units;

public sealed class UnitBody : UnitComponent, IUnitBody, ITriggerListener, ICollisionListener
{
    private CharacterController? _characterController;
    private float _radius;
    private float _height;

    public event Action<IUnit>? OnUnitDestroyed;
    public event Action<SceneObject>? TriggerInvoked;
    public event Action<SceneObject>? CollisionEnterInvoked;
    public event Action<SceneObject>? CollisionExitInvoked;

    /// <summary>Whether the unit frees itself from what it stands in.</summary>
    public bool EnableOverlapRecovery { get; init; } = true;

    public Vector3 Forward
    {
        get => Transform.Forward;
        set => Transform.Forward = value;
    }

    public Vector3 Position => Transform.Position;
    public Vector3 ColliderCenter => Position + Vector3.UnitY * (Height * 0.5f);

    public bool IsTrigger
    {
        get => !Controller.DetectsCollisions;
        set => Controller.DetectsCollisions = !value;
    }

    public float Radius => _radius > 0 ? _radius : _radius = Controller.Radius * Transform.LocalScale.X;
    public float Height => _height > 0 ? _height : _height = Controller.Height * Transform.LocalScale.Y;
    public Vector3 Velocity { get; set; }
    public float CalculatedGravity => Gravity ? World.Physics.Gravity.Y : 0;
    public bool IsGrounded => Controller.IsGrounded;
    public bool Gravity { get => field && !Unit.Holds.SuspendsGravity; set; } = true;
    private CharacterController Controller => _characterController ??= Object.Require<CharacterController>();

    public void ForceMoveTo(Vector3 position) => Move(position - Position);
    public void MoveTo(Vector3 newPosition) => Move((newPosition - Position) * World.Clock.DeltaTime);

    public void Move(Vector3 offset)
    {
        // The dying share their layer with enemies on their way in, so no gate would stop them.
        if (Unit.IsDyingOrDead()) offset = WallClearance.Confine(World, Position, Position + offset, Radius) - Position;
        Controller.Move(offset);
        if (CollisionEnterInvoked is null) return;
        // By index: who hears of it may move the unit again.
        for (var i = 0; i < Controller.Touched.Length; i++) CollisionEnterInvoked?.Invoke(Controller.Touched[i].Object);
    }

    /// <summary>Root motion has brought the body along already.</summary>
    public void MoveBodyToAnimator()
    {
    }

    public void MoveAnimatorToBody() => Unit.Animator.SkinTransform.LocalPosition = Vector3.Zero;
    public void Destroy() => Object.Destroy();

    public void OnTriggerEnter(Collider own, Collider other) => TriggerInvoked?.Invoke(other.Object);

    public void OnCollisionEnter(Collider own, Collider other)
    {
        LogCollision(other.Object);
        CollisionEnterInvoked?.Invoke(other.Object);
    }

    public void OnCollisionExit(Collider own, Collider other) => CollisionExitInvoked?.Invoke(other.Object);

    protected override void OnCreated()
    {
        Controller.RecoversFromOverlap = EnableOverlapRecovery;
        Controller.DetectsCollisions = true;
    }

    protected override void OnEnabled() => StartRoutine(SettleOnGround());
    protected override void OnDestroyed() => OnUnitDestroyed?.Invoke(Unit);

    private IEnumerator SettleOnGround()
    {
        while (!Controller.IsGrounded)
        {
            Controller.MoveWithGravity(Vector3.Zero);
            yield return null;
        }
    }

    [Conditional("DEBUG")]
    private void LogCollision(SceneObject other) => World.Logger.Debug($"Collision {Object.Name} with {other.Name}");
}
