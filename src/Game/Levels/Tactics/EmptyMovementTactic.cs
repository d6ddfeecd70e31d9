/*
 * Gives the enemy no movement orders while the base class still keeps the time.
 */
namespace Arena.Game.Levels.Tactics;

public sealed class EmptyMovementTactic(EnemyController enemy, EmptyMovementConfig config)
    : AbstractBaseTactic<EmptyMovementConfig>(enemy, config)
{
    protected override void Move(IUnit target)
    {
    }
}
