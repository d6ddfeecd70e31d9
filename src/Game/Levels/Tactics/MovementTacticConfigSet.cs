/*
 * Keeps one configuration for each movement tactic under a key, by which the preset finds the set.
 * GetConfig turns a tactic into its configuration.
 */
namespace Arena.Game.Levels.Tactics;

public enum EnemyMovementTactic
{
    Idle,
    KeepDistance,
    RandomMoveAttackRecovery,
    RandomMoveAttackReady,
    Retreat,
}

/// <summary>A configuration for each movement tactic.</summary>
public sealed record MovementTacticConfigSet
{
    public string Key { get; init; } = "";
    public required IdleTacticConfig IdleConfig { get; init; }
    public required KeepDistanceTacticConfig KeepDistance { get; init; }
    public required RandomMoveTacticConfig RandomMoveInAttackReady { get; init; }
    public required RandomMoveTacticConfig RandomMoveInAttackRecovery { get; init; }
    public required RetreatMovementTacticConfig Retreat { get; init; }

    /// <summary>
    /// The two random moves share a type but not their values. Idle has no arm of its own: it takes
    /// the last one, as does any value not listed, so a new tactic without an arm gets the idle
    /// settings.
    /// </summary>
    public IMovementTacticConfig GetConfig(EnemyMovementTactic tactic) => tactic switch
    {
        EnemyMovementTactic.KeepDistance => KeepDistance,
        EnemyMovementTactic.RandomMoveAttackRecovery => RandomMoveInAttackRecovery,
        EnemyMovementTactic.RandomMoveAttackReady => RandomMoveInAttackReady,
        EnemyMovementTactic.Retreat => Retreat,
        _ => IdleConfig,
    };
}
