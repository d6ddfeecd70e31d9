/*
 * Gives the position of a unit's bone, looked up on every read, so a changed Unit or Bone takes
 * effect.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("Utility/Position/Bone")]
public sealed class BonePositionProvider : AbstractPositionProviderTaskNode
{
    public UnitSharedVariable Unit = new();
    public BoneSharedVariable Bone = new();

    public override Vector3 Position => Unit.Required.Animator.GetBone(Bone.Value).Position;
}
