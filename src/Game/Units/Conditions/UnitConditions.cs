/*
 * Defines the two skill states a condition can ask for, and an asset that holds one unit
 * condition.
 */
namespace Arena.Game.Units.Conditions;

public enum SkillAvailabilityState
{
    Available,
    NotAvailable,
}

/// <summary>A condition that several share.</summary>
public sealed class UnitConditionPreset : AuthoredAsset
{
    public required IUnitCondition Condition { get; set; }
}
