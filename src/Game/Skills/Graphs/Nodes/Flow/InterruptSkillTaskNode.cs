/*
 * Interrupts the skill itself through its launcher, not a single node.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo("Utility/InterruptSkill", "Stop skill")]
public sealed class InterruptSkillTaskNode : TwoSideSkillNode
{
    protected override void OnEnter() => Launcher.Interrupt();
}
