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

public abstract record AbstractBaseTacticConfig : IMovementTacticConfig
{
    public BotNearWallBehaviour WallBehaviour { get; init; }
    public MoveSpeed MoveSpeed { get; init; }
    public Vector2 ExecuteDuration { get; init; }
    public bool LookAtTarget { get; init; }
    public float AngleToStartRotation { get; init; } = 45;
    public float AngleToStopRotation { get; init; } = 10;
    public float AngleOfRotateAnimation { get; init; } = 90;
    public float RotateSpeed { get; init; } = 0.01f;
    public Vector2 DelayBeforeRotate { get; init; }
}

/// <summary>Stands there and watches.</summary>
public sealed record IdleTacticConfig : AbstractBaseTacticConfig;

/// <summary>Stays in a band round the target.</summary>
public sealed record KeepDistanceTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Shares of the enemy's aggro range.</summary>
    public Vector2 AllowedDistance { get; init; } = new(0.7f, 0.9f);
}

/// <summary>Walks from point to point.</summary>
public sealed record RandomMoveTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Inner and outer radius of the ring round the target.</summary>
    public Vector2 TargetAreasRadius { get; init => field = ValidRing(value); }

    /// <summary>The same round the enemy himself: how far he goes at a time.</summary>
    public Vector2 UnitAreasRadius { get; init => field = ValidRing(value); }

    public Vector2 StayInPointDuration { get; init => field = Vector2.Max(value, Vector2.Zero); }

    /// <summary>No radius is negative, and the outer one is at least the inner one.</summary>
    private static Vector2 ValidRing(Vector2 radii) => Vector2.Max(new(radii.X, MathF.Max(radii.X, radii.Y)), Vector2.Zero);
}

/// <summary>Backs away to one side.</summary>
public sealed record RetreatMovementTacticConfig : AbstractBaseTacticConfig
{
    public Vector2 DistanceRange { get; init; }

    /// <summary>Off the line from the target, in degrees.</summary>
    public Vector2 AngleRange { get; init; }
}

/// <summary>All zero: its tactic does nothing and is complete at once.</summary>
public sealed record EmptyMovementConfig : AbstractBaseTacticConfig
{
    public EmptyMovementConfig() => AngleToStartRotation = AngleToStopRotation = AngleOfRotateAnimation = RotateSpeed = 0;
}

public static class MovementTacticConfigExtensions
{
    public static float RandomDuration(this IMovementTacticConfig config, RandomSource random) => config.ExecuteDuration.GetRandom(random);
}
