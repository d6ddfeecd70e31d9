/*
 * Passes while the node on its own true branch is already running.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Condition/IsTaskStarted", "Запущена ли выбранная задача")]
public sealed class TaskStartedConditionTaskNode : ChosenWayConditionTaskNode
{
    public override bool ConditionResult() => TrueNode is { IsRunning: true };
}
