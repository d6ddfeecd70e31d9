/*
 * Writes the gravity flag of a unit's body once, on entry; later changes to IsEnable are not
 * followed.
 */
namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

[NodeInfo("Unit/Set/Gravity", "Вкл-выкл гравитацию у юнита")]
public sealed class SetUnitGravityTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public BoolSharedVariable IsEnable = new();

    protected override void OnEnter() => Unit.Required.Body.Gravity = IsEnable.Value;
}
