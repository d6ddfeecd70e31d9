/*
 * Gives comparison conditions a common way to compare two floats by a chosen operator.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo(help: "Сравнивает два значения")]
public abstract class CompareValuesTaskNode : ConditionTaskNode
{
    /// <summary>Two not-a-number values count as equal.</summary>
    protected static bool Compare(float a, LogicOperator logicOperator, float b) => logicOperator switch
    {
        LogicOperator.Equal => a.Equals(b),
        LogicOperator.NotEqual => !a.Equals(b),
        LogicOperator.More => a > b,
        LogicOperator.Less => a < b,
        LogicOperator.MoreOrEqual => a >= b,
        LogicOperator.LessOrEqual => a <= b,
        _ => true,
    };
}

/// <summary>
/// Picks the arm in Compare. The four ordering operators give false when a side is not a number,
/// and a value outside this enum passes.
/// </summary>
public enum LogicOperator
{
    Equal = 0,
    NotEqual = 1,
    More = 2,
    Less = 3,
    MoreOrEqual = 4,
    LessOrEqual = 5,
}
