/*
 * Tells whether the node connected to the task port is running now; with nothing connected the
 * answer is false.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Condition/IsTaskRunning", "Запущена ли выбранная задача")]
[DataPort(TaskPortName, typeof(ISkillTaskNode))]
public sealed class TaskRunningConditionTaskNode : ChosenWayConditionTaskNode
{
    public const string TaskPortName = "task";

    public override bool ConditionResult() => GetOutputNode(TaskPortName) is { IsRunning: true };
}
