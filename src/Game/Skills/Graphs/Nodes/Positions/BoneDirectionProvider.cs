/*
 * Gives the forward axis of a unit's bone, a direction rather than a point, looked up on every
 * read.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

[NodeInfo("Utility/Position/BoneDirection")]
public sealed class BoneDirectionProvider : AbstractPositionProviderTaskNode
{
    public UnitSharedVariable Unit = new();
    public BoneSharedVariable Bone = new();

    public override Vector3 Position => Unit.Required.Animator.GetBone(Bone.Value).Forward;
}
