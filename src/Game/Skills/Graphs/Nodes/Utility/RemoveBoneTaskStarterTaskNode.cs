namespace Arena.Game.Skills.Graphs.Nodes.Utility;

/// <summary>Only reports the bone's index for each selected skin: the skins keep their bones.</summary>
[NodeInfo("Utility/RemoveBone", Color = NodeColors.Parallel)]
public sealed class RemoveBoneTaskStarterTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();
    public TransformSharedVariable Bone = new();

    protected override void OnEnter()
    {
        var animator = Unit.Required.Animator;
        foreach (var _ in animator.SelectedSkins)
            if (Array.FindIndex(Enum.GetValues<Bone>(), bone => animator.GetBone(bone) == Bone.Value) is >= 0 and var index)
                World.Logger.Error($"Bone contains {index}");
    }
}
