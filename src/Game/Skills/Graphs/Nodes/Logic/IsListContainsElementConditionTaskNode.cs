/*
 * Looks for an element in a shared list; without a list the answer is false, and an unset Element
 * is looked up as null.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Condition/IsContainElement", "Содержит ли массив элемент")]
public sealed class IsListContainsElementConditionTaskNode : ChosenWayConditionTaskNode
{
    public SharedVariable? Array;
    public SharedVariable? Element;

    public override bool ConditionResult() => Array?.GetValue() is IList list && list.Contains(Element?.GetValue());
}
