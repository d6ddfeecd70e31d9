/*
 * Wanders between random points near the target, with a pause at each. Move selects a point, walks
 * to it over many updates, then sets the end of the pause and forgets the point, so that the next
 * move selects afresh.
 */
namespace Arena.Game.Levels.Tactics;

public sealed class RandomMoveTactic(EnemyController enemy, RandomMoveTacticConfig config)
    : WalkingTactic<RandomMoveTacticConfig>(enemy, config)
{
    private const int Tries = 20;

    private double _allowedMoveTime;

    protected override void Move(IUnit target)
    {
        if (Now < _allowedMoveTime)
        {
            Stand(target);
            return;
        }

        if (!IsPointSelected) SelectRandom(target);
        if (!Walk(target)) return;
        _allowedMoveTime = Now + Config.StayInPointDuration.GetRandom(Enemy.World.Random);
        ForgetPoint();
    }

    private void SelectRandom(IUnit target)
    {
        var roundTarget = new Ring(target.Body.Position, Config.TargetAreasRadius);
        var roundEnemy = new Ring(Position, Config.UnitAreasRadius);
        // The point must suit both rings: the right distance from the target and a single walk
        // away from the enemy.
        var isFound = Enemy.World.Random.TryFindRandomPointInIntersectionOfRings(roundTarget, roundEnemy, out var point, Tries);
        // When no try succeeds he takes the outer edge of the target's ring, on his own side of
        // it.
        Select(isFound
            ? Enemy.EnemyMovement.ValidatePoint(point)
            : target.Body.Position + FromTarget(target, Position) * Config.TargetAreasRadius.Y);
    }
}
