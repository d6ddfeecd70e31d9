namespace Arena.Game.Units.Movement;

/// <summary>
/// How a unit walks, runs and turns. Directions on the ground have x for the world's x and y for its z.
/// A request only says what is wanted; the unit moves when all units are moved, once a frame.
/// </summary>
public interface IUnitMovement
{
    IUnitMovementSettings Settings { get; }

    /// <summary>While set, the unit does not follow where its animation carries the skin.</summary>
    bool DisableRootMotion { set; }

    bool IsOnGround { get; }
    void OnLateUpdate();
    void OnFixedUpdate(bool updateGroundState);
    void SetSettings(MovementStats settings);

    /// <summary>No direction slows the unit down.</summary>
    void Move(Vector2 moveDirection, bool isRun);

    void MoveAndLook(Vector2 moveDirection, Vector2 lookDirection, bool isRun);
    void StopMove();

    /// <summary>At once.</summary>
    void LookAtTarget(Vector3 target, bool ignoreState);

    /// <summary>Hands the turn of the skin over to the body.</summary>
    void ResetLook();

    /// <summary>True once the unit stands.</summary>
    bool TrySlowStop();
}
