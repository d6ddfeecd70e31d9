/*
 * Spends a given amount of a unit's attack power on entry; the unit's state does the actual
 * accounting.
 */
namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

[NodeInfo("Unit/Resources/SpentAttackPower", "Списывает заряд фаталити у юнита", Color = NodeColors.Set)]
public sealed class SpendAttackPowerTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();
    public IntSharedVariable AttackPower = new();

    protected override void OnEnter() => Unit.Required.State.SpendAttackPower(AttackPower.Value);
}
