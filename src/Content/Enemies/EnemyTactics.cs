using Arena.Game.Levels.Tactics;

namespace Arena.Content.Enemies;

/// <summary>How enemies move about between their attacks. They keep an eye on the hero all the time.</summary>
internal static class EnemyTactics
{
    /// <summary>Closes in and sways about before the hero's fists.</summary>
    public static readonly MovementTacticConfigSet Brawler = Create("brawler", near: 2.6f, far: 4.2f,
        step: new(0.8f, 2), pause: new(0.5f, 1.4f));

    /// <summary>Never stands still, and likes to be behind the hero.</summary>
    public static readonly MovementTacticConfigSet Prowler = Create("prowler", near: 2.8f, far: 4.8f,
        step: new(2, 4.5f), pause: new(0.1f, 0.5f), MoveSpeed.Run);

    /// <summary>Comes nearer and nearer.</summary>
    public static readonly MovementTacticConfigSet Heavyweight =
        Create("heavyweight", near: 2, far: 3.4f, step: new(0.6f, 1.6f), pause: new(1, 2));

    /// <summary>Looks for a free line of fire.</summary>
    public static readonly MovementTacticConfigSet Marksman =
        Create("marksman", near: 5.5f, far: 7.5f, step: new(1.5f, 3), pause: new(1, 2));

    public static MovementTacticConfigsPreset All { get; } = new() { ConfigSet = [Brawler, Prowler, Heavyweight, Marksman] };

    private static MovementTacticConfigSet Create(
        string key, float near, float far, Vector2 step, Vector2 pause, MoveSpeed speed = MoveSpeed.Walk) => new()
        {
            Key = key,
            IdleConfig = new() { ExecuteDuration = new(0.6f, 1.4f), LookAtTarget = true },
            KeepDistance = new()
            {
                // Shares of a range of eight metres.
                AllowedDistance = new(near / EnemyAI.AggroRange, far / EnemyAI.AggroRange),
                ExecuteDuration = new(1.5f, 3), LookAtTarget = true, MoveSpeed = speed,
            },
            RandomMoveInAttackReady = RandomMove(new(near, far), step, pause, speed),
            RandomMoveInAttackRecovery = RandomMove(new(near + 0.8f, far + 1.2f), step, pause, speed),
            Retreat = new()
            {
                DistanceRange = new(far, far + 1.5f), AngleRange = new(20, 60),
                ExecuteDuration = new(1.2f, 2), LookAtTarget = true, MoveSpeed = speed
            },
        };

    private static RandomMoveTacticConfig RandomMove(Vector2 roundHero, Vector2 step, Vector2 pause, MoveSpeed speed) => new()
    {
        TargetAreasRadius = roundHero, UnitAreasRadius = step, StayInPointDuration = pause,
        ExecuteDuration = new(2, 4), LookAtTarget = true, MoveSpeed = speed,
    };
}
