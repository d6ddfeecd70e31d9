/*
 * Copies a unit's bone position and facing into shared variables once, on entry.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Queries;

[NodeInfo("Unit/Parameters", "Получение данных о юните")]
public sealed class UnitParametersTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public Vector3SharedVariable? BonePosition;
    [Shared] public Vector3SharedVariable? LookDirection;
    public Bone Bone;

    protected override void OnEnter()
    {
        // Without an output variable the right side is not evaluated, so the unit is not needed.
        BonePosition?.Value = Unit.Required.Animator.GetBone(Bone).Position;
        LookDirection?.Value = Unit.Required.Body.Forward;
    }
}
