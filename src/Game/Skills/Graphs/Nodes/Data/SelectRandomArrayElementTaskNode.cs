/*
 * Copies a randomly chosen element of a list into an output variable.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Data;

[NodeInfo(
    "Utility/Selector/RandomArrayElement", "Получить случайный элемент из массива",
    Name = "RandomArrayElementSelector", Color = NodeColors.Set)]
public sealed class SelectRandomArrayElementTaskNode : TwoSideSkillNode
{
    [Shared] public SharedVariable? Array;
    [Shared] public SharedVariable OutputElement = new ObjectSharedVariable();

    protected override void OnEnter()
    {
        // A value that is no list and a list without elements are both only logged: the output
        // keeps its value and the run goes on.
        if (Array?.GetValue() is not IList list) World.Logger.Error("Field is not array");
        else if (list.Count == 0) World.Logger.Error("Index(0) is out of range(0)");
        else OutputElement.SetValue(list[World.Random.Range(0, list.Count)]);
    }
}
