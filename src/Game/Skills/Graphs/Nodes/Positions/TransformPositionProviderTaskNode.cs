/*
 * Gives the position of a shared transform as it is at the moment of the read.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("UtilityPosition/Transform")]
public sealed class TransformPositionProviderTaskNode : AbstractPositionProviderTaskNode
{
    public TransformSharedVariable NewPosition = new();

    public override Vector3 Position => NewPosition.Required.Position;
}
