namespace Arena.Game.Levels.Enemies;

/// <summary>The enemies that take part in the battle right now.</summary>
public interface IActiveEnemyProvider
{
    IReadOnlyReactiveCollection<EnemyController> ActiveEnemy { get; }
    void ActivateEnemy(EnemyController enemy);
    void DisableEnemy(EnemyController enemy);
}
