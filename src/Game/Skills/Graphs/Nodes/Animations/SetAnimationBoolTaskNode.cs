/*
 * Sets a named bool parameter on the unit's animator to the value of a variable.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Animations;

[NodeInfo("Unit/Animation/SetBool", "Изменить состояние параметра в анимации", Name = "SetAnimationBool")]
public sealed class SetAnimationBoolTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public StringSharedVariable Parameter = new();
    public BoolSharedVariable Value = new();

    protected override void OnEnter()
    {
        // An animator that is null or does not exist is passed over without an error, and the run
        // goes on.
        if (Unit.Required.Animator is { IsExist: true } animator) animator.SetAnimatorBool(Parameter.Required, Value.Value);
    }
}
