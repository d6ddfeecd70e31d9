/*
 * Tells UnitSkillAvailableCondition which answer about a skill lets it pass.
 */
namespace Arena.Game.Units.Conditions;

public enum SkillAvailabilityState
{
    Available,
    NotAvailable,
}
