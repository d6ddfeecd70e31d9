/*
 * Gives the position of a unit's root transform, read anew on each access.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("Utility/Position/UnitRoot")]
public sealed class UnitRootPositionProvider : AbstractPositionProviderTaskNode
{
    public UnitSharedVariable Unit = new();

    public override Vector3 Position => Unit.Required.Body.Transform.Position;
}
