namespace Arena.Game.Skills.Graphs.Nodes.Flow;

/// <summary>Asks one running node to end. The entry of the interrupt chain is another class of this name.</summary>
[NodeInfo("Utility/InterruptTasks", "Остановить выполнение таска", Name = "Interrupt task")]
[DataPort(TaskPortName, typeof(ISkillTaskNode))]
public sealed class InterruptTaskNode : TwoSideSkillNode
{
    public const string TaskPortName = "task";

    protected override void OnEnter() => GetOutputNode(TaskPortName)?.Interrupt();
}
