/*
 * Compares two shared integers by the chosen operator; both are widened to float for the base
 * Compare.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Comparer/Integer")]
public sealed class CompareIntegerTaskNode : CompareValuesTaskNode
{
    public IntSharedVariable Value1 = new();
    public IntSharedVariable Value2 = new();
    public LogicOperator LogicOperator;

    public override bool ConditionResult() => Compare(Value1.Value, LogicOperator, Value2.Value);
}
