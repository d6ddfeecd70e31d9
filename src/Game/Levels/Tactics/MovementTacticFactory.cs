/*
 * Turns a tactic's settings into a new tactic for one enemy.
 */
namespace Arena.Game.Levels.Tactics;

/// <summary>The exact type of the settings decides which tactic it is.</summary>
public sealed class MovementTacticFactory(EnemyController enemy) : IMovementTacticsFactory
{
    /// <summary>
    /// Missing settings give an empty tactic with default settings, not null. Null comes back only
    /// for a type of settings that has no arm here, so a new type needs one.
    /// </summary>
    public IMovementTactic? Build(IMovementTacticConfig? config) => config switch
    {
        null => new EmptyMovementTactic(enemy, new()),
        EmptyMovementConfig empty => new EmptyMovementTactic(enemy, empty),
        IdleTacticConfig idle => new IdleTactic(enemy, idle),
        KeepDistanceTacticConfig keepDistance => new KeepDistanceTactic(enemy, keepDistance),
        RandomMoveTacticConfig randomMove => new RandomMoveTactic(enemy, randomMove),
        RetreatMovementTacticConfig retreat => new RetreatMovementTactic(enemy, retreat),
        _ => null,
    };
}
