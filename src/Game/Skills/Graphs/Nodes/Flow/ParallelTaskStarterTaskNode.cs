/*
 * Starts a side branch at the node behind the parallel port, apart from the walk that entered this
 * node.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo("Utility/StartParallelTask", "Запускает параллельную задачу", Name = "Start parallel task", Color = NodeColors.Parallel)]
[OutputPort(ParallelPortName)]
public sealed class ParallelTaskStarterTaskNode : TwoSideSkillNode
{
    public const string ParallelPortName = "parallel";

    protected override void OnEnter()
    {
        // With the port unconnected nothing is started.
        if (GetOutputNode(ParallelPortName) is { } first) Runner.StartParallelTask(first);
    }
}
