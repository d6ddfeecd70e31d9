/*
 * Gives the player's unit its enemies by filtering the provider's active ones on each read.
 * Construct has to come before the first read.
 */
namespace Arena.Game.Combat;

public sealed class PlayerCombatManager : CombatManager
{
    private readonly List<IUnit> _enemyAround = [];
    private IActiveEnemyProvider _enemyProvider = null!;

    /// <summary>Those who still fight.</summary>
    public override IReadOnlyList<IUnit> EnemyAround
    {
        get
        {
            // One list is refilled and returned each time, so a result from an earlier read
            // changes with it.
            _enemyAround.Clear();
            var enemies = _enemyProvider.ActiveEnemy;
            for (var i = 0; i < enemies.Count; i++)
                if (!enemies[i].Unit.IsDyingOrDead())
                    _enemyAround.Add(enemies[i].Unit);
            return _enemyAround;
        }
    }

    public void Construct(IActiveEnemyProvider enemyProvider) => _enemyProvider = enemyProvider;
}
