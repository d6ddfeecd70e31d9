/*
 * Writes the trigger flag of a unit's body once, on entry, and does not keep the earlier value.
 */
namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

[NodeInfo("Unit/Set/ColliderTrigger", "Изменяет свойство isTrigger у коллайдера")]
public sealed class SetUnitIsTriggerTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public BoolSharedVariable IsTrigger = new();

    protected override void OnEnter() => Unit.Required.Body.IsTrigger = IsTrigger.Value;
}
