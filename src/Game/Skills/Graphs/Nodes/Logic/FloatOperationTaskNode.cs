/*
 * Runs the chosen operation on two shared floats on entry and stores the result; dividing by zero
 * gives an infinity or not-a-number.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Math/Float")]
public sealed class FloatOperationTaskNode : NumberOperationTaskNode
{
    public FloatSharedVariable Value1 = new();
    public FloatSharedVariable Value2 = new();
    public FloatSharedVariable Output = new();

    protected override void OnEnter() => Output.Value = Calculate(Value1.Value, Value2.Value);
}
