namespace Arena.Game.Skills.Graphs.Nodes.Flow;

/// <summary>Asks a node to end when its time is up. Entered again, it times only the node's latest walk.</summary>
[NodeInfo("Utility/LimitTime", "Останавливает таск, если он выполняется дольше указанного времени", Color = NodeColors.Wait)]
[DataPort(TaskPortName, typeof(ISkillTaskNode))]
public sealed class LimitTimeTaskNode : TwoSideSkillNode
{
    public const string TaskPortName = "task";

    public FloatSharedVariable Duration = new();

    private int _walks;

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        var walk = ++_walks;
        yield return Wait.Seconds(Duration.Value);
        if (walk == _walks) GetOutputNode(TaskPortName)?.Interrupt();
    }
}
