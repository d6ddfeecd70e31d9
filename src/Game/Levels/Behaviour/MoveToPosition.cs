/*
 * Asks EnemyMovement to go on at each update, so a changed position redirects the walk; true from
 * it means success.
 */
namespace Arena.Game.Levels.Behaviour;

/// <summary>Goes somewhere and succeeds there.</summary>
public sealed class MoveToPosition(TreeVariable<EnemyController> enemy, TreeVariable<Vector3> position, bool isRun) : TreeTask
{
    protected override TreeStatus OnUpdate() =>
        enemy.Value.EnemyMovement.MoveToPosition(position.Value, isRun) ? TreeStatus.Success : TreeStatus.Running;
}
