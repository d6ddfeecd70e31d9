/*
 * Asks the unit's animator for the duration of an animation and stores it in a variable for later
 * nodes; PlayAnimationTaskNode is the one that sets the trigger.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Animations;

[NodeInfo("Unit/Animation/GetDuration", "Получает длительность анимации", Name = "GetAnimationDuration")]
public sealed class GetAnimationDurationTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    [Shared] public AnimationTriggerSharedVariable Animation = new();
    [Shared] public FloatSharedVariable DurationOutput = new();

    protected override void OnEnter() => DurationOutput.Value = Unit.Required.Animator.GetDuration(Animation.Required);
}
