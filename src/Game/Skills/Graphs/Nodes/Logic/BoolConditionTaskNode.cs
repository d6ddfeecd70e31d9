/*
 * Answers with a shared flag, flipped when NotOperator is set: true with NotOperator gives false.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Condition/Bool", "Выполняет следующую задачу в зависимости от значения переменной")]
public sealed class BoolConditionTaskNode : ChosenWayConditionTaskNode
{
    public BoolSharedVariable Value = new();
    public bool NotOperator;

    public override bool ConditionResult() => Value.Value ^ NotOperator;
}
