using Arena.Engine.Behaviours;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Tactics;
using static Arena.Game.Levels.Tactics.EnemyMovementTactic;

namespace Arena.Content.Enemies;

/// <summary>How an enemy behaves: how long he hesitates, how fast he walks, where he stands.</summary>
public sealed record EnemyAI(TreeRecipe Tree, MovementTacticConfigSet Tactics, float WalkSpeed, float RunSpeed)
{
    /// <summary>From so far an enemy goes for the hero.</summary>
    public const float AggroRange = 8;

    /// <summary>Keeps his distance, and shares one attack token with the others of his sort.</summary>
    public static EnemyAI Marksman => new(EnemyTrees.Fighter, EnemyTactics.Marksman, WalkSpeed: 2, RunSpeed: 4.2f)
    {
        AttackDelay = new(1, 2.5f),
        AttackInterval = new(1.5f, 3),
        Group = AttackTokens.Ranged,
    };

    public BotGroupId Group { get; init; } = AttackTokens.Melee;

    /// <summary>Least and most seconds that he waits before he asks for an attack token.</summary>
    public required Vector2 AttackDelay { get; init; }

    /// <summary>Least and most seconds between two attacks.</summary>
    public required Vector2 AttackInterval { get; init; }

    public int AttacksInARow { get; init; } = 2;

    /// <summary>Seconds of rest after so many attacks.</summary>
    public float Rest { get; init; } = 3;

    /// <summary>The same with shorter pauses, for the second of a kind.</summary>
    public EnemyAI Hastened()
    {
        const float share = 0.75f;
        return this with { AttackDelay = AttackDelay * share, AttackInterval = AttackInterval * share, Rest = Rest * share };
    }

    public EnemyBehaviourSettings ToBehaviour() => new()
    {
        GroupId = Group,
        Behaviour = Tree,
        AggroRange = AggroRange,
        AttackDelay = AttackDelay,
        AttackInterval = AttackInterval,
        MaxAttacksInARow = AttacksInARow,
        AttackSeriesCooldown = Rest,
        MovementTactics = new()
        {
            ConfigId = new(Tactics.Key),
            WaitTacticList = Chances((RandomMoveAttackRecovery, 0.55f), (KeepDistance, 0.2f), (Retreat, 0.15f), (Idle, 0.1f)),
            ReadyForAttackList = Chances((RandomMoveAttackReady, 0.6f), (KeepDistance, 0.3f), (Idle, 0.1f)),
        },
    };

    private static EnemyWalkList Chances(params (EnemyMovementTactic Tactic, float Share)[] tactics)
    {
        var sum = 0f;
        return new()
        {
            Arr = [.. tactics[..^1].Select(entry => sum += entry.Share)],
            Values = [.. tactics.Select(entry => entry.Tactic)],
        };
    }
}
