/*
 * Finds a bone through the unit's animator and stores its transform for later nodes.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Data;

[NodeInfo("Utility/Selector/AnimatorBone", "Получить кость из гуманоида", Name = "BoneSelector")]
public sealed class SelectBoneTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public BoneSharedVariable HumanBone = new();

    /// <summary>A name or path below the skin, in place of the humanoid bone.</summary>
    public StringSharedVariable CustomBone = new();
    [Shared] public TransformSharedVariable BoneOutput = new();

    protected override void OnEnter()
    {
        var animator = Unit.Required.Animator;
        // A CustomBone that is not empty wins, and HumanBone is then ignored. Null or empty text
        // falls back on HumanBone.
        BoneOutput.Value = CustomBone.Value is { Length: > 0 } path ? animator.GetBone(path) : animator.GetBone(HumanBone.Value);
    }
}
