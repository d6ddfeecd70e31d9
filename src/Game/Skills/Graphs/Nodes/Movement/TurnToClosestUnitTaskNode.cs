/*
 * Turns a player's unit to the closest enemy in range and stores that enemy as the target for
 * later nodes.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Movement;

[NodeInfo("Unit/TurnToNearEnemy", "Поворачивает юнита в сторону ближайшего врага в радиусе")]
public sealed class TurnToClosestUnitTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public Vector2SharedVariable Range = new();
    public BoolSharedVariable? IsRangeSkill;
    [Shared] public UnitSharedVariable OutputTarget = new();

    protected override void OnEnter()
    {
        // Units of other teams leave here and keep both their facing and their target.
        if (Unit.Required is not { Team: UnitType.Player } unit) return;
        try
        {
            // If the search throws, the assignment does not happen. An unset IsRangeSkill counts
            // as false.
            OutputTarget.Value = UnitUtils.TryTurnToClosestEnemy(unit, Range.Value, IsRangeSkill?.Value ?? false);
        }
        catch (Exception error)
        {
            // Aiming is only an aid: the skill goes on with the target that it had.
            World.Logger.Debug($"{this}: {error.Message}");
        }
    }
}
