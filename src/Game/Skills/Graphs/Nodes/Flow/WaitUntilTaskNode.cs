namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo("Utility/WaitUntil", "Задача не будет выполняться дальше пока не выполнится условие", Color = NodeColors.Wait)]
[DataPort(ConditionPortName, typeof(ConditionTaskNode))]
public sealed class WaitUntilTaskNode : TwoSideSkillNode
{
    public const string ConditionPortName = "condition";

    public bool Invert;

    public override bool Instant => false;

    public bool Condition => GetConditionalOutputNode(ConditionPortName)?.ConditionResult() ?? false;

    public override IEnumerator OnUpdate()
    {
        while (Condition == Invert) yield return null;
    }
}
