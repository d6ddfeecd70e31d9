/*
 * Passes a named parameter to ToggleTrigger or ResetTrigger of the unit's animator.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Animations;

[NodeInfo("Unit/Animation/ToggleTrigger", "Изменить состояние параметра в анимации", Name = "AnimationTrigger")]
public sealed class SetAnimationTriggerTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public StringSharedVariable Parameter = new();
    /// <summary>
    /// A plain field, not a shared variable, so TypeMembers lists it among the settings.
    /// </summary>
    public bool Reset;

    protected override void OnEnter()
    {
        if (Reset) Unit.Required.Animator.ResetTrigger(Parameter.Required);
        else Unit.Required.Animator.ToggleTrigger(Parameter.Required);
    }
}
