using System.Numerics;
using Arena.Game.Levels.Brain;

namespace Arena.Game.Levels.Enemies;

/// <summary>How a kind of enemy thinks.</summary>
public sealed class EnemyBehaviourSettings
{
    public BotGroupId GroupId { get; set; } = new("");

    /// <summary>A target is in reach when no more than this lies between the bodies.</summary>
    public float AggroRange { get; set; }

    /// <summary>Shortest and longest, in seconds.</summary>
    public Vector2 AttackDelay { get; set; }

    public Vector2 AttackInterval { get; set; }
    public int MaxAttacksInARow { get; set; } = 2;
    public float AttackSeriesCooldown { get; set; }
}
