/*
 * Declares a unit variable and overrides nothing, so entering it does just what the base node
 * does.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Movement;

/// <summary>Has no effect.</summary>
[NodeInfo("Unit/RestoreDirection", "Поворачивает юнита в текущее направление")]
public sealed class RestoreBaseDirectionTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
}
