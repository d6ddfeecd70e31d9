/*
 * Stops a unit and turns it to its target, then waits for the end of the frame before the flow
 * goes on.
 */
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Graphs.Nodes.Movement;

[NodeInfo("Unit/TurnToTarget", "Поворачивает юнита в сторону цели", Color = NodeColors.TurnToTarget)]
public sealed class TurnToTargetTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public UnitSharedVariable Target = new();

    /// <summary>Without it a unit does not turn while its skill keeps it in place.</summary>
    public bool IgnoreMovementState;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        // Without a live target the node ends at once, and the unit is neither stopped nor turned.
        if (Target.Value is not { } target || !target.IsAlive()) yield break;
        var movement = Unit.Required.Movement;
        movement.StopMove();
        movement.LookAtTarget(target.Body.Transform, IgnoreMovementState);
        yield return Wait.EndOfFrame;
    }
}
