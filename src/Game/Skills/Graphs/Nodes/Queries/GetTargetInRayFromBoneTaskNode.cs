/*
 * Casts a ray from one provided point along a provided direction, turned by extra angles, and
 * stores the unit that it hits. On request the ray is also drawn for a moment, in one colour for a
 * hit and another for a miss.
 */
using Arena.Game.Skills.Graphs.Nodes.Positions;

namespace Arena.Game.Skills.Graphs.Nodes.Queries;

/// <summary>Keeps the last target when the ray hits no unit.</summary>
[NodeInfo("Unit/Raycast/GetTargetInRayFromBone", "Ищет цель по направлению луча")]
[DataPort(PositionPorts.StartPosition, typeof(IPositionProvider)), DataPort(PositionPorts.Direction, typeof(IPositionProvider))]
public sealed class GetTargetInRayFromBoneTaskNode : RayTaskNode
{
    private const float GizmoSeconds = 0.1f;

    /// <summary>
    /// Only checked for null: the ray itself comes from the two ports.
    /// </summary>
    [Shared] public UnitSharedVariable Unit = new();
    public FloatSharedVariable Length = new();
    public Vector3SharedVariable ExtraRotation = new();
    [Shared] public UnitSharedVariable OutputTarget = new();
    public BoolSharedVariable EnableGizmo = new();
    public Color HitGizmoColor;
    public Color MissGizmoColor;

    protected override void OnEnter()
    {
        if (Unit.Value is null) return;
        var direction = RotateVectorUtilityProvider.Rotate(PositionAt(PositionPorts.Direction), ExtraRotation.Value);
        var origin = PositionAt(PositionPorts.StartPosition);
        // The colour below goes by hasHit, not by whether a unit was returned.
        if (FindUnit(origin, direction, Length.Value, out var hasHit) is { } target) OutputTarget.Value = target;
        if (EnableGizmo.Value)
            World.Routines.Start(Draw(origin, origin + direction * Length.Value, hasHit ? HitGizmoColor : MissGizmoColor));
    }

    /// <summary>
    /// Adds the line again on each call of the lerp and ignores the share. It runs as a routine of
    /// the world, so the node does not wait for it.
    /// </summary>
    private IEnumerator Draw(Vector3 from, Vector3 to, Color color) =>
        World.StartLerp(GizmoSeconds, _ => World.Drawing.DebugLines.Add(from, to, color));
}
