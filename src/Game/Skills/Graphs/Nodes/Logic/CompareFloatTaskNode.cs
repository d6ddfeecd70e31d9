/*
 * Compares two shared floats by the chosen operator through the base Compare, with no tolerance:
 * nearly equal is not equal.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Comparer/Float")]
public sealed class CompareFloatTaskNode : CompareValuesTaskNode
{
    public FloatSharedVariable Value1 = new();
    public FloatSharedVariable Value2 = new();
    public LogicOperator LogicOperator;

    public override bool ConditionResult() => Compare(Value1.Value, LogicOperator, Value2.Value);
}
