using Arena.Game.Units.Conditions;

namespace Arena.Game.Combat.CounterReactions;

/// <summary>Which hits a unit counters, and in which state.</summary>
/// <param name="AllowedUnitAttributesCondition">Judges the unit that is hit.</param>
/// <param name="TriggerDamageCondition">Judges the hit.</param>
/// <param name="PiercingDamageCondition">Hits that pass this get through.</param>
public sealed record CounterReactionLaunchCondition(
    IUnitCondition AllowedUnitAttributesCondition,
    IDamageAttributeCondition TriggerDamageCondition,
    IDamageAttributeCondition? PiercingDamageCondition = null)
{
    public bool CanRun(IUnit unit, IReadOnlyList<DamageAttribute> damageAttributes) =>
        AllowedUnitAttributesCondition.IsPassed(unit)
        && TriggerDamageCondition.IsPassed(damageAttributes)
        && PiercingDamageCondition?.IsPassed(damageAttributes) != true;
}
