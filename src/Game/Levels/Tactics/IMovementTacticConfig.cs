namespace Arena.Game.Levels.Tactics;

public enum MoveSpeed
{
    /// <summary>As the unit's movement stats say.</summary>
    Default,

    Run,
    Walk,
}

public enum BotNearWallBehaviour
{
    Idle,
    Exit,
    MoveBehindTarget,
}

public interface IMovementTacticConfig
{
    /// <summary>Carried in the data; no tactic acts on it.</summary>
    BotNearWallBehaviour WallBehaviour { get; }

    MoveSpeed MoveSpeed { get; }

    /// <summary>Seconds, shortest and longest.</summary>
    Vector2 ExecuteDuration { get; }

    bool LookAtTarget { get; }

    /// <summary>Off the target by so many degrees, the enemy begins to turn on the spot.</summary>
    float AngleToStartRotation { get; }

    float AngleToStopRotation { get; }

    /// <summary>At so many degrees he turns as fast as he can.</summary>
    float AngleOfRotateAnimation { get; }

    /// <summary>How much slower he may turn from one look at the target to the next, in degrees.</summary>
    float RotateSpeed { get; }

    Vector2 DelayBeforeRotate { get; }
}
