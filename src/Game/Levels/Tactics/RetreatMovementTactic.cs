/*
 * Sends the enemy to one point beside the line from the target through him, then lets him stand.
 * The point stays selected after arrival, so no other is drawn until the tactic is left.
 */
namespace Arena.Game.Levels.Tactics;

public sealed class RetreatMovementTactic(EnemyController enemy, RetreatMovementTacticConfig config)
    : WalkingTactic<RetreatMovementTacticConfig>(enemy, config)
{
    protected override void Move(IUnit target)
    {
        if (!IsPointSelected) SelectAside(target);
        if (Walk(target)) Stand(target);
    }

    private void SelectAside(IUnit target)
    {
        var random = Enemy.World.Random;
        // An even chance picks the side: a draw of 0.3 gives -1, which turns an angle of 30 into
        // -30.
        var side = random.Range(0f, 1f) >= 0.5f ? 1 : -1;
        var angle = side * Config.AngleRange.GetRandom(random);
        var distance = Config.DistanceRange.GetRandom(random);
        var direction = Vector3.Transform(FromTarget(target, Position), Rotations.About(Vector3.UnitY, angle));
        Select(Enemy.EnemyMovement.ValidatePoint(target.Body.Position + direction * distance));
    }
}
