/*
 * Lets a plain EnemyController stand where a tree variable is expected.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class SharedEnemyController(EnemyController value = null!) : TreeVariable<EnemyController>(value)
{
    public static implicit operator SharedEnemyController(EnemyController value) => new(value);
}
