/*
 * Passes when two shared button states are equal at the moment the condition is asked.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo("Logic/Comparer/ButtonState")]
public sealed class CompareButtonStateTaskNode : CompareValuesTaskNode
{
    public ButtonStateSharedVariable Value1 = new();
    public ButtonStateSharedVariable Value2 = new();

    public override bool ConditionResult() => Value1.Value == Value2.Value;
}
