namespace Arena.Game.Levels.Tactics;

public enum MoveSpeed
{
    /// <summary>As the enemy's kind does.</summary>
    Default,

    Run,
    Walk,
}

public interface IMovementTacticConfig
{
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
    public Vector2 TargetAreasRadius { get; init; }

    /// <summary>The same round the enemy himself: how far he goes at a time.</summary>
    public Vector2 UnitAreasRadius { get; init; }

    public Vector2 StayInPointDuration { get; init; }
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
