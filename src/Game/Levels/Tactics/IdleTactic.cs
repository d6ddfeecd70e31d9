/*
 * Holds the enemy in place facing his target, through the base class's Stand.
 */
namespace Arena.Game.Levels.Tactics;

public sealed class IdleTactic(EnemyController enemy, IdleTacticConfig config) : AbstractBaseTactic<IdleTacticConfig>(enemy, config)
{
    /// <summary>
    /// A turn still under way when the time is up is finished first.
    /// </summary>
    public override bool IsComplete => base.IsComplete && !IsTurning;

    protected override void OnEnter() => TargetPoint = Position;
    protected override void Move(IUnit target) => Stand(target);
}
