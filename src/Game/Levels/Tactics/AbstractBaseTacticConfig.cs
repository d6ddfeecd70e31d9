/*
 * Supplies the values common to the tactic configs; whatever has no default here starts at zero.
 */
namespace Arena.Game.Levels.Tactics;

public abstract record AbstractBaseTacticConfig : IMovementTacticConfig
{
    public BotNearWallBehaviour WallBehaviour { get; init; }
    public MoveSpeed MoveSpeed { get; init; }
    public Vector2 ExecuteDuration { get; init; }
    public bool LookAtTarget { get; init; }
    /// <summary>
    /// Wider than the angle to stop, so an enemy who ended a turn at 10 degrees does not begin
    /// another until 45.
    /// </summary>
    public float AngleToStartRotation { get; init; } = 45;
    public float AngleToStopRotation { get; init; } = 10;
    public float AngleOfRotateAnimation { get; init; } = 90;
    public float RotateSpeed { get; init; } = 0.01f;
    public Vector2 DelayBeforeRotate { get; init; }
}
