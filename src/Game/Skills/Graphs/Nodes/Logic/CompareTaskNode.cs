/*
 * Compares two shared values of any type by the first one's Equals; a null on either side gives
 * false.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Comparer/Universal")]
public sealed class CompareTaskNode : CompareValuesTaskNode
{
    public SharedVariable? Value1;
    public SharedVariable? Value2;

    public override bool ConditionResult() => Value1?.GetValue() is { } first && Value2?.GetValue() is { } second && first.Equals(second);
}
