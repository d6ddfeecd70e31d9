/*
 * Lets a plain EnemyTactic value serve as a tree variable.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class SharedTactic(EnemyTactic value = default) : TreeVariable<EnemyTactic>(value)
{
    public static implicit operator SharedTactic(EnemyTactic value) => new(value);
}
