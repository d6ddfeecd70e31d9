/*
 * Passes when the two vectors differ by less than 0.001 on each axis: a gap of 0.0005 passes,
 * 0.002 fails.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Comparer/Vector2")]
public sealed class CompareVector2TaskNode : CompareValuesTaskNode
{
    private const float Tolerance = 0.001f;

    [Shared] public Vector2SharedVariable Value1 = new();
    public Vector2SharedVariable Value2 = new();

    public override bool ConditionResult() => Vector2.Abs(Value2.Value - Value1.Value) is { X: < Tolerance, Y: < Tolerance };
}
