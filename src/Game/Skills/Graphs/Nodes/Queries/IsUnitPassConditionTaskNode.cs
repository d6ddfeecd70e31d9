/*
 * Asks a condition preset about a unit; a missing unit, one that is not alive or a missing preset
 * gives false.
 */
using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Graphs.Nodes.Queries;

[NodeInfo("Logic/Unit/PassCondition", "Проверяет есть ли у данного юнита аттрибуты")]
public sealed class IsUnitPassConditionTaskNode : ConditionTaskNode
{
    public UnitConditionPreset? ConditionPreset;
    [Shared] public UnitSharedVariable? Unit;

    public override bool ConditionResult() =>
        Unit?.Value is { } unit && unit.IsAlive() && ConditionPreset?.Condition.IsPassed(unit) == true;
}
