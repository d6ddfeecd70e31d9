namespace Arena.Game.Levels.Enemies;

public enum EnemyType
{
    Melee,
    Range,
}

/// <summary>What an enemy is up to.</summary>
public enum EnemyTactic
{
    /// <summary>On its way into the arena.</summary>
    Spawning,

    Wait,

    /// <summary>Attacks as soon as it is its turn.</summary>
    ReadyToAttack,

    Attack,
}
