/*
 * Keeps the list of enemies in battle: an EnemyController enters it in OnEnabled if he has
 * settings and leaves it in OnDisabled.
 */
namespace Arena.Game.Levels.Enemies;

public sealed class ActiveEnemyProvider : IActiveEnemyProvider
{
    private readonly ReactiveCollection<EnemyController> _enemies = new();

    public IReadOnlyReactiveCollection<EnemyController> ActiveEnemy => _enemies;

    public void ActivateEnemy(EnemyController enemy)
    {
        // The check keeps an enemy who is activated twice from being listed twice, so one removal
        // is enough.
        if (!_enemies.Contains(enemy)) _enemies.Add(enemy);
    }

    public void DisableEnemy(EnemyController enemy) => _enemies.Remove(enemy);
}
