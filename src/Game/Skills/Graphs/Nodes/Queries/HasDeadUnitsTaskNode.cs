/*
 * Passes when at least one listed unit is dying or dead; an unset, null or empty list gives false.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Queries;

/// <summary>Goes by the attributes, not by health.</summary>
[NodeInfo("Logic/ContainsDeadUnits", "Проверяет есть ли юниты с хп < 0 в списке")]
public sealed class HasDeadUnitsTaskNode : ConditionTaskNode
{
    [Shared] public UnitListSharedVariable? Units;

    public override bool ConditionResult() => Units?.Value?.Exists(static unit => unit.IsDyingOrDead()) ?? false;
}
