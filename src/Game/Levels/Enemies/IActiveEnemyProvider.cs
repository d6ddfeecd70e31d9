using Arena.Engine.Reactive;

namespace Arena.Game.Levels.Enemies;

/// <summary>The enemies that take part in the battle right now.</summary>
public interface IActiveEnemyProvider
{
    IReadOnlyReactiveCollection<EnemyController> ActiveEnemy { get; }
    void ActivateEnemy(EnemyController enemy);
    void DisableEnemy(EnemyController enemy);
}

public sealed class ActiveEnemyProvider : IActiveEnemyProvider
{
    private readonly ReactiveCollection<EnemyController> _enemies = new();

    public IReadOnlyReactiveCollection<EnemyController> ActiveEnemy => _enemies;

    public void ActivateEnemy(EnemyController enemy)
    {
        if (!_enemies.Contains(enemy)) _enemies.Add(enemy);
    }

    public void DisableEnemy(EnemyController enemy) => _enemies.Remove(enemy);
}
