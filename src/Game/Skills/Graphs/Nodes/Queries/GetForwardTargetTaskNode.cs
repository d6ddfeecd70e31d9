/*
 * Stores the unit that a ray along the given unit's facing finds.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Queries;

[NodeInfo("Unit/Raycast/GetForwardTarget", "Поворачивает юнита в сторону цели")]
public sealed class GetForwardTargetTaskNode : RayTaskNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public FloatSharedVariable Distance = new();
    [Shared] public UnitSharedVariable OutputTarget = new();

    protected override void OnEnter()
    {
        // Cleared before the check, so a missing unit does not leave an old target behind.
        OutputTarget.Value = null;
        if (Unit.Value is not { Body: var body }) return;
        // Lifts the ray by half the scaled height: height 2 at scale 1.5 gives 1.5 above the root.
        var origin = body.Transform.Position + Vector3.UnitY * (body.Height * body.Transform.LocalScale.Y / 2);
        OutputTarget.Value = FindUnit(origin, body.Forward, Distance.Value, out _);
    }
}
