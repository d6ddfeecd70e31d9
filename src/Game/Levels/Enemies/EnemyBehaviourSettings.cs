using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Tactics;

namespace Arena.Game.Levels.Enemies;

/// <summary>How a kind of enemy thinks.</summary>
public sealed class EnemyBehaviourSettings
{
    public BotGroupId GroupId { get; set; } = new("");
    public required TreeRecipe Behaviour { get; set; }

    /// <summary>A target is in reach when no more than this lies between the bodies.</summary>
    public float AggroRange { get; set; }

    /// <summary>Seconds before he is ready to attack, shortest and longest.</summary>
    public Vector2 AttackDelay { get; set; }

    /// <summary>Seconds between the attacks of a series.</summary>
    public Vector2 AttackInterval { get; set; }

    public int MaxAttacksInARow { get; set; } = 2;

    /// <summary>Seconds after a series.</summary>
    public float AttackSeriesCooldown { get; set; }

    public required EnemyMovementTacticSettings MovementTactics { get; set; }
}
