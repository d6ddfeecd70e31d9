/*
 * Narrows a shared unit list on entry to the living units that pass a preset condition.
 */
using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Graphs.Nodes.Queries;

/// <summary>Filters into a new list; the order stays.</summary>
[NodeInfo("Unit/SortUnitsList", "Отбирает юнитов прошедших проверку")]
public sealed class SortUnitsListTaskNode : TwoSideSkillNode
{
    public UnitConditionPreset? ConditionPreset;
    [Shared] public UnitListSharedVariable? Units;

    protected override void OnEnter()
    {
        // With no list the node ends here, before a missing condition could throw.
        if (Units?.Value is not { } units) return;
        var condition = ConditionPreset?.Condition ?? throw new InvalidOperationException($"{this} has no condition.");
        // Holders of the old list object keep it unfiltered.
        Units.Value = units.FindAll(unit => unit.IsAlive() && condition.IsPassed(unit));
    }
}
