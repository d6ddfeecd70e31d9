/*
 * Passes when both strings hold the same text, case included; a null on either side fails, even
 * two nulls.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Comparer/String")]
public sealed class CompareStringsTaskNode : CompareValuesTaskNode
{
    public StringSharedVariable? Value1;
    public StringSharedVariable? Value2;

    public override bool ConditionResult() => Value1?.Value is { } text && text == Value2?.Value;
}
