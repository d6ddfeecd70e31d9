/*
 * Moves a unit by writing straight to its transform, with the floor at height 0 as the only limit,
 * and lets tests raise trigger and contact events by hand.
 */
namespace Arena.Game.Tests.Fakes;

/// <summary>Goes wherever it is sent: nothing is ever in its way.</summary>
public sealed class FakeBody(FakeUnit unit) : IUnitBody
{
    public event Action<IUnit>? OnUnitDestroyed;

    public event Action<SceneObject>? TriggerInvoked;
    public event Action<SceneObject>? CollisionEnterInvoked;
    public event Action<SceneObject>? CollisionExitInvoked;

    public Transform Transform => unit.Transform;

    public Vector3 Forward
    {
        get => Transform.Forward;
        set => Transform.Forward = value;
    }

    public Vector3 ColliderCenter => Position + Vector3.UnitY * (Height / 2);
    public Vector3 Position => Transform.Position;
    public bool IsTrigger { get; set; }
    public float Radius { get; set; } = 0.4f;
    public float Height { get; set; } = 1.8f;
    public Vector3 Velocity { get; set; }
    public float CalculatedGravity => Gravity ? -9.81f : 0;
    public bool IsGrounded => Position.Y <= 0;
    /// <summary>
    /// Reads as off while a hold suspends gravity, but the stored value survives and shows again
    /// once the hold ends.
    /// </summary>
    public bool Gravity { get => field && !unit.Holds.SuspendsGravity; set; } = true;

    public void ForceMoveTo(Vector3 position) => Move(position - Position);
    /// <summary>
    /// Covers only the fraction of the way given by the frame time: 10 units away at 0.1 seconds,
    /// it moves 1.
    /// </summary>
    public void MoveTo(Vector3 newPosition) => Move((newPosition - Position) * unit.World.Clock.DeltaTime);
    /// <summary>
    /// Clamps the height alone; the lowest float leaves the other two axes free.
    /// </summary>
    public void Move(Vector3 offset) => Transform.Position = Vector3.Max(Position + offset, new(float.MinValue, 0, float.MinValue));

    public void MoveBodyToAnimator()
    {
    }

    public void MoveAnimatorToBody()
    {
    }

    public void Destroy()
    {
        // The object is destroyed first, so listeners see the unit already gone.
        unit.Object.Destroy();
        OnUnitDestroyed?.Invoke(unit);
    }

    public void EnterTrigger(SceneObject other) => TriggerInvoked?.Invoke(other);
    public void BeginContact(SceneObject other) => CollisionEnterInvoked?.Invoke(other);
    public void EndContact(SceneObject other) => CollisionExitInvoked?.Invoke(other);
}
