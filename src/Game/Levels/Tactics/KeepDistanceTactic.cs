/*
 * Keeps the enemy within a band of distances around his target. Inside the band he stands; outside
 * he picks a point at its nearer edge and walks there.
 */
namespace Arena.Game.Levels.Tactics;

public sealed class KeepDistanceTactic(EnemyController enemy, KeepDistanceTacticConfig config)
    : WalkingTactic<KeepDistanceTacticConfig>(enemy, config)
{
    private Vector2 _allowedRange;

    /// <summary>
    /// The configured distances are shares of the aggro range: 0.5 to 0.8 of a range of 10 gives 5
    /// to 8.
    /// </summary>
    protected override void OnEnter() => _allowedRange = Config.AllowedDistance * Enemy.AggroRange;

    protected override void Move(IUnit target)
    {
        // The chosen point is kept until the target has moved so far that the point itself lies
        // outside the band.
        if (_allowedRange.IsBetween(UnitUtils.DistanceBetweenCenters(Unit, target))) Stand(target);
        else if (!IsPointSelected || !_allowedRange.IsBetween(Vector3.Distance(SelectedPoint, target.Body.Position))) SelectNear(target);
        else if (Walk(target)) ForgetPoint();
    }

    /// <summary>The nearer end of the band, on the line from the target to the enemy.</summary>
    private void SelectNear(IUnit target)
    {
        var direction = FromTarget(target, Position);
        var near = target.Body.Position + direction * _allowedRange.X;
        var far = target.Body.Position + direction * _allowedRange.Y;
        // In a band of 5 to 8, an enemy at 3 backs off to 5 and one at 12 closes in to 8.
        var isNearCloser = Vector3.Distance(near, Position) < Vector3.Distance(far, Position);
        Select(Enemy.EnemyMovement.ValidatePoint(isNearCloser ? near : far));
    }
}
