/*
 * Gives a shared vector unchanged, so it serves as a point or a direction.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("Utility/Position/Vector3")]
public sealed class Vector3PositionProviderTaskNode : AbstractPositionProviderTaskNode
{
    public Vector3SharedVariable Vector = new();

    public override Vector3 Position => Vector.Value;
}
