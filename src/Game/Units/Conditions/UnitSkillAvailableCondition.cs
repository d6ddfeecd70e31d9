namespace Arena.Game.Units.Conditions;

/// <summary>A skill that the unit lacks is not available.</summary>
public sealed class UnitSkillAvailableCondition(ActiveSkillModel skill, SkillAvailabilityState state) : IUnitCondition
{
    public bool IsPassed(IUnit unit) =>
        unit.CombatManager.ActiveSkills.Get(skill).IsAvailable() == (state == SkillAvailabilityState.Available);
}
