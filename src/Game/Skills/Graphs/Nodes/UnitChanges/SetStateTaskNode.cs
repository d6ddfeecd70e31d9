/*
 * Declares a graph node that only holds a unit variable and runs no action.
 */
namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

/// <summary>Has no effect.</summary>
[NodeInfo("Unit/Set/State", "Меняет стетй у юнита на указанный", Name = "Set State", Color = NodeColors.Set)]
public sealed class SetStateTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
}
