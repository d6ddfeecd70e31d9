/*
 * Turns a direction from another provider by extra angles, computed anew on every read.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("Utility/Position/RotateDirection"), DataPort(PositionPorts.VectorNode, typeof(IPositionProvider))]
public sealed class RotateVectorUtilityProvider : AbstractPositionProviderTaskNode
{
    /// <summary>Degrees about the direction's own axes.</summary>
    public Vector3SharedVariable ExtraRotation = new();

    public override Vector3 Position => Rotate(PositionAt(PositionPorts.VectorNode), ExtraRotation.Value);

    /// <summary>
    /// The order of the factors matters: swapped, the angles would turn about the world's axes.
    /// GetTargetInRayFromBoneTaskNode aims its ray with this too.
    /// </summary>
    internal static Vector3 Rotate(Vector3 direction, Vector3 degrees) => (Rotations.Look(direction) * Rotations.Euler(degrees)).Forward();
}
