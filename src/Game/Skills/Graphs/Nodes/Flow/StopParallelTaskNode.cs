/*
 * Tells the runner to stop its parallel tasks, such as those that ParallelTaskStarterTaskNode
 * started.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo("Utility/StopParallelTasks", "Остановить выполнение параллельных нод", Name = "Stop all parallel")]
public sealed class StopParallelTaskNode : TwoSideSkillNode
{
    protected override void OnEnter() => Runner.StopParallelTasks();
}
