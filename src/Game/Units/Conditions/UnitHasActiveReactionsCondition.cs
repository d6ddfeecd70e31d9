/*
 * Passes while the unit's reaction manager has an active reaction.
 */
namespace Arena.Game.Units.Conditions;

public sealed class UnitHasActiveReactionsCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.CombatManager.ReactionManager.HasActive;
}
