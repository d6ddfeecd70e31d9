/*
 * Holds the flow until a connected condition gives the wanted answer, asking it again on every
 * resume.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo("Utility/WaitUntil", "Задача не будет выполняться дальше пока не выполнится условие", Color = NodeColors.Wait)]
[DataPort(ConditionPortName, typeof(ConditionTaskNode))]
public sealed class WaitUntilTaskNode : TwoSideSkillNode
{
    public const string ConditionPortName = "condition";

    public bool Invert;

    private ConditionTaskNode? _condition;

    public override bool Instant => false;

    /// <summary>
    /// No connected condition counts as false, so the wait then ends at once with Invert set and
    /// does not end by itself without it.
    /// </summary>
    public bool Condition => _condition?.ConditionResult() ?? false;

    public override void CachePorts()
    {
        base.CachePorts();
        _condition = GetConditionalOutputNode(ConditionPortName);
    }

    public override IEnumerator OnUpdate()
    {
        while (Condition == Invert) yield return null;
    }
}
