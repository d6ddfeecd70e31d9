namespace Arena.Game.Skills.Graphs.Nodes.Animations;

/// <summary>Does not wait: a pause for the duration that it writes does.</summary>
[NodeInfo("Unit/Animation/Play", "Запускает анимацию у юнита", Name = "PlayAnimation")]
public sealed class PlayAnimationTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public AnimationTriggerSharedVariable Animation = new();
    [Shared] public FloatSharedVariable Duration = new();

    protected override void OnEnter() => Duration.Value = Unit.Required.Animator.SetTrigger(Animation.Required);
}
