namespace Arena.Game.Levels.Behaviour;

/// <summary>Steps up to a target, or back from it, until a skill of this range can be used.</summary>
public sealed class MoveToValidDistanceAction(
    TreeVariable<EnemyController> unit, TreeVariable<IUnit> target, TreeVariable<Vector2> validDistance) : TreeTask
{
    private const float ShareOfRange = 0.7f;
    private const float SamePlace = 1e-10f;

    /// <summary>A setting of the task that does not change what it does.</summary>
    public bool MoveToValidRange { get; init; } = true;

    protected override TreeStatus OnUpdate()
    {
        var enemy = unit.Value;
        if (!target.Value.Movement.IsOnGround) return TreeStatus.Running;
        var gap = UnitUtils.DistanceToCollider(enemy.Unit, target.Value);
        if (gap < 0 || validDistance.Value.IsBetween(gap))
        {
            enemy.Unit.Movement.StopMove();
            return TreeStatus.Success;
        }

        enemy.EnemyMovement.MoveToPosition(FindPlace(enemy), enemy.Unit.Movement.Settings.Stats.RunByDefaultAtSkill);
        return TreeStatus.Running;
    }

    /// <summary>Where others stand already, the enemy makes for the target itself and squeezes in.</summary>
    private Vector3 FindPlace(EnemyController enemy)
    {
        var body = target.Value.Body;
        var distance = ShareOfRange * validDistance.Value.Length() + body.Radius;
        var wanted = body.Position + (enemy.Unit.Body.Position - body.Position).NormalizedOrZero() * distance;
        var valid = enemy.EnemyMovement.ValidatePoint(wanted);
        return Vector3.DistanceSquared(valid, wanted) < SamePlace ? valid : enemy.EnemyMovement.ValidatePoint(body.Position);
    }
}
