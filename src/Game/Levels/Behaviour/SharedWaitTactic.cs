/*
 * Wraps a movement tactic in a new tree variable, the enum's default without one.
 */
using Arena.Game.Levels.Tactics;

namespace Arena.Game.Levels.Behaviour;

public sealed class SharedWaitTactic(EnemyMovementTactic value = default) : TreeVariable<EnemyMovementTactic>(value)
{
    public static implicit operator SharedWaitTactic(EnemyMovementTactic value) => new(value);
}
