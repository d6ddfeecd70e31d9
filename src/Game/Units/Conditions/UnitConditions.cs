using Arena.Game.Foundation.Settings;
using Arena.Game.Skills;

namespace Arena.Game.Units.Conditions;

public sealed class UnitAttributesCondition(IAttributeCondition attributesCondition) : IUnitCondition
{
    public bool IsPassed(IUnit unit) => attributesCondition.IsPassed(unit.State.Attributes.Attributes);
}

public sealed class UnitHasActiveReactionsCondition : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.CombatManager.ReactionManager.HasActive;
}

/// <summary>More than this share of its full health is left.</summary>
public sealed class UnitHealthCondition(float health) : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.Health.Normalize > health;
}

public enum SkillAvailabilityState
{
    Available,
    NotAvailable,
}

/// <summary>A skill that the unit lacks is not available.</summary>
public sealed class UnitSkillAvailableCondition(ActiveSkillModel skill, SkillAvailabilityState state) : IUnitCondition
{
    public bool IsPassed(IUnit unit) =>
        unit.CombatManager.ActiveSkills.Get(skill).IsAvailable() == (state == SkillAvailabilityState.Available);
}

/// <summary>A condition that several share.</summary>
public sealed class UnitConditionPreset : AuthoredAsset
{
    public required IUnitCondition Condition { get; set; }
}
