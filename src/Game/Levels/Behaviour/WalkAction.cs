/*
 * Turns and moves the unit once per update and succeeds at once, without waiting for an arrival.
 */
namespace Arena.Game.Levels.Behaviour;

/// <summary>A step in a direction.</summary>
public sealed class WalkAction(TreeVariable<EnemyController> enemy, TreeVariable<Vector2> direction, bool isRun) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        var unit = enemy.Value.Unit;
        // LookAtTarget takes a point, hence the body's own position is added.
        unit.Movement.LookAtTarget(unit.Body.Position + direction.Value.OnGround(), ignoreState: false);
        unit.Movement.Move(direction.Value, isRun);
        return TreeStatus.Success;
    }
}
