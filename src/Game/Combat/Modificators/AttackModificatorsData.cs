/*
 * Authored settings that each create the modifier doing the work. Those with values pass
 * themselves along, and the modifier reads them on each hit. AttackModificationHandler asks for
 * the modifiers once, when it is constructed.
 */
namespace Arena.Game.Combat.Modificators;

/// <summary>The authored settings of one modifier.</summary>
public abstract record AbstractAttackModificatorData
{
    /// <summary>
    /// DamageValueAttackModificatorData gives "DamageValue"; a class name without that exact
    /// ending, such as DoNotPlayEffectsModificatorData, stays whole.
    /// </summary>
    public string Name => GetType().Name.Replace("AttackModificatorData", "");

    public abstract IAttackModificator CreateModificator();
}

/// <summary>
/// With a factor of 0.75, 10 damage becomes 7.
/// </summary>
public sealed record DamageValueAttackModificatorData(float ExpressionMultiplication) : AbstractAttackModificatorData
{
    public override IAttackModificator CreateModificator() => new DamageValueAttackModificator(this);
}

/// <summary>
/// An attribute in both lists is still on the hit afterwards, since removal comes first.
/// </summary>
public sealed record DamageAttributeAttacksModificatorData : AbstractAttackModificatorData
{
    public IReadOnlyList<DamageAttribute> AddAttributes { get; init; } = [];
    public IReadOnlyList<DamageAttribute> RemoveAttributes { get; init; } = [];

    public override IAttackModificator CreateModificator() => new DamageAttributeAttacksModificator(this);
}

public sealed record ClearReactionAttacksModificatorData : AbstractAttackModificatorData
{
    public override IAttackModificator CreateModificator() => new ClearReactionAttacksModificator();
}

/// <summary>
/// Factors for the two durations: 1 changes nothing, 0.5 turns a stun of 2 into 1.
/// </summary>
public sealed record StunDurationAttackModificatorData(float StunExpressionMultiplication, float WebDisableExpressionMultiplication)
    : AbstractAttackModificatorData
{
    public override IAttackModificator CreateModificator() => new StunDurationAttackModificator(this);
}

public sealed record DoNotPlayEffectsModificatorData : AbstractAttackModificatorData
{
    public override IAttackModificator CreateModificator() => new DoNotPlayEffectsModificator();
}
