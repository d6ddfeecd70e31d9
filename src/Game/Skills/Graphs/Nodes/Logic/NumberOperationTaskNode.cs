/*
 * Gives arithmetic nodes the chosen operation in floats; the subclasses supply the operands and
 * store the result.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

[NodeInfo(help: "Базовые математические операции", Color = NodeColors.Set)]
public abstract class NumberOperationTaskNode : TwoSideSkillNode
{
    public MathOperator Action;

    protected float Calculate(float a, float b) => Action switch
    {
        MathOperator.Add => a + b,
        MathOperator.Multiply => a * b,
        MathOperator.Subtract => a - b,
        MathOperator.Divide => a / b,
        _ => b,
    };
}

public enum MathOperator
{
    /// <summary>
    /// Falls to the default arm of Calculate, which returns the second operand: 3 and 5 give 5.
    /// </summary>
    Set = 0,
    Add = 1,
    Multiply = 2,
    Subtract = 3,
    Divide = 4,
}
