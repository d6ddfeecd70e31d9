namespace Arena.Game.Skills.Graphs;

/// <summary>A node that others read through a data port. Wired into a chain, it ends that chain.</summary>
[NodeInfo(Color = NodeColors.Generator), InputPort(InputPortName)]
public abstract class DataTaskNode : BaseSkillTaskNode
{
    public override ISkillTaskNode? Next => null;

    public override ISkillTaskNode? Interrupted => null;

    public override void CachePorts()
    {
    }
}
