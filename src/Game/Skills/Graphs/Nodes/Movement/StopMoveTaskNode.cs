/*
 * Halts a unit on entry: the forced movement attribute is taken off first, then the movement
 * itself is stopped.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Movement;

[NodeInfo("Unit/Movement/Stop", "Остановить движение")]
public sealed class StopMoveTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();

    protected override void OnEnter()
    {
        Unit.Required.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        Unit.Required.Movement.StopMove();
    }
}
