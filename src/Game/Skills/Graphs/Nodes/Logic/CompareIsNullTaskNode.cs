/*
 * Passes when the value is unset, null or no longer alive; Not flips the answer, so a live value
 * then passes.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

/// <summary>What has been destroyed counts as null.</summary>
[NodeInfo("Logic/Comparer/IsNull", "Проверка значения на null")]
public sealed class CompareIsNullTaskNode : CompareValuesTaskNode
{
    public SharedVariable? Value;
    public BoolSharedVariable Not = new();

    public override bool ConditionResult() => !Life.IsAlive(Value?.GetValue()) ^ Not.Value;
}
