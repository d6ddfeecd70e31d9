/*
 * Copies the element at a given index of a list into an output variable.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Data;

/// <summary>An index beyond the list writes nothing.</summary>
[NodeInfo("Utility/Selector/ArrayElement", "Получить элемент из массива", Name = "ArrayElementSelector", Color = NodeColors.Set)]
public sealed class SelectArrayElementTaskNode : TwoSideSkillNode
{
    [Shared] public SharedVariable? Array;
    public IntSharedVariable ElementIndex = new();
    [Shared] public SharedVariable OutputElement = new ObjectSharedVariable();

    protected override void OnEnter()
    {
        // IList covers arrays as well as lists. Anything else, an unassigned variable included, is
        // logged and the output keeps its value.
        if (Array?.GetValue() is not IList list) World.Logger.Error("Field is not array");
        else if (ElementIndex.Value < list.Count) OutputElement.SetValue(list[ElementIndex.Value]);
    }
}
