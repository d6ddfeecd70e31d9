/*
 * Counts as empty whatever is not a list with elements: an unset variable and null too.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Condition/IsEmptyArray", "Пустой ли миссив")]
public sealed class IsEmptyArrayConditionTaskNode : ChosenWayConditionTaskNode
{
    public SharedVariable? Array;

    public override bool ConditionResult() => Array?.GetValue() is not IList { Count: > 0 };
}
