/*
 * Closes the generic And and Or conditions over each kind of subject. Every class here also
 * implements the condition interface of its own parts, so groups can stand inside groups. Parts
 * are judged in the order of the arguments, so cheap or decisive ones are best put first.
 */
namespace Arena.Game.Units.Conditions;

/// <summary>
/// An array passed whole is kept, not copied, so later changes to it change the rule.
/// </summary>
public sealed class UnitAndCondition(params IUnitCondition[] conditions)
    : AndCondition<IUnitCondition, IUnit>(conditions), IUnitCondition;

public sealed class UnitOrCondition(params IUnitCondition[] conditions)
    : OrCondition<IUnitCondition, IUnit>(conditions), IUnitCondition;

/// <summary>
/// A span can be the subject only because the base class allows ref structs.
/// </summary>
public sealed class AttributesAndCondition(params IAttributeCondition[] conditions)
    : AndCondition<IAttributeCondition, ReadOnlySpan<UnitAttribute>>(conditions), IAttributeCondition;

public sealed class AttributesOrCondition(params IAttributeCondition[] conditions)
    : OrCondition<IAttributeCondition, ReadOnlySpan<UnitAttribute>>(conditions), IAttributeCondition;

public sealed class DamageAttributesAndCondition(params IDamageAttributeCondition[] conditions)
    : AndCondition<IDamageAttributeCondition, IReadOnlyList<DamageAttribute>>(conditions), IDamageAttributeCondition;

public sealed class DamageAttributesOrCondition(params IDamageAttributeCondition[] conditions)
    : OrCondition<IDamageAttributeCondition, IReadOnlyList<DamageAttribute>>(conditions), IDamageAttributeCondition;

public sealed class CanPierceDamageAndCondition(params ICanPierceDamageCondition[] conditions)
    : AndCondition<ICanPierceDamageCondition, AimedHit>(conditions), ICanPierceDamageCondition;

public sealed class CanPierceDamageOrCondition(params ICanPierceDamageCondition[] conditions)
    : OrCondition<ICanPierceDamageCondition, AimedHit>(conditions), ICanPierceDamageCondition;
