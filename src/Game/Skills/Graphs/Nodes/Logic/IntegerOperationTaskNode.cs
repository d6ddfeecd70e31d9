namespace Arena.Game.Skills.Graphs.Nodes.Logic;

/// <summary>Calculates in floats, so a division by 0 is no error.</summary>
[NodeInfo("Math/Integer")]
public sealed class IntegerOperationTaskNode : NumberOperationTaskNode
{
    public IntSharedVariable Value1 = new();
    public IntSharedVariable Value2 = new();
    public IntSharedVariable Output = new();

    protected override void OnEnter() => Output.Value = MathUtilities.ToInt(Calculate(Value1.Value, Value2.Value));
}
