/*
 * Succeeds while the enemy's unit can move, and fails otherwise.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class CanMove(TreeVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Unit.CanMove ? TreeStatus.Success : TreeStatus.Failure;
}
