/*
 * Records movement orders without moving the unit: the last direction, the last point looked at
 * and the number of stops. Only looking has an outside effect, and only if a body was supplied.
 */
using Arena.Game.Units.Movement;

namespace Arena.Game.Tests.Fakes;

public sealed class FakeMovement : IUnitMovement
{
    public IUnitMovementSettings Settings { get; set; } = new UnitMovementSettings(new(), new LayersConfig());
    public bool DisableRootMotion { get; set; }
    public bool IsOnGround { get; set; } = true;
    public int StopCount { get; private set; }
    public Vector2 Direction { get; private set; }
    public Vector3? LooksAt { get; private set; }

    /// <summary>Turns when the unit looks at something.</summary>
    public IUnitBody? Body { get; set; }

    /// <summary>When somebody moves the unit.</summary>
    public Action? Ticked { get; set; }

    public void OnLateUpdate()
    {
    }

    public void OnFixedUpdate(bool updateGroundState) => Ticked?.Invoke();

    /// <summary>
    /// Builds the new settings from the given stats and the current settings, so successive calls
    /// stack on each other.
    /// </summary>
    public void SetSettings(MovementStats settings) => Settings = new UnitMovementSettings(settings, Settings);
    public void Move(Vector2 moveDirection, bool isRun) => Direction = moveDirection;
    public void MoveAndLook(Vector2 moveDirection, Vector2 lookDirection, bool isRun) => Direction = moveDirection;

    public void StopMove()
    {
        StopCount++;
        Direction = default;
    }

    public void LookAtTarget(Vector3 target, bool ignoreState)
    {
        LooksAt = target;
        // The flattened difference is passed on without being normalized here: from (1, 0, 1)
        // towards (1, 0, 4) it is (0, 0, 3).
        if (Body is not null) Body.Forward = (target - Body.Position).Flat();
    }

    public void ResetLook()
    {
    }

    public bool TrySlowStop() => true;
}
