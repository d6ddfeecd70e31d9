namespace Arena.Game.Units.Conditions;

/// <summary>A rule that content puts together. It has no state, so one may serve all units.</summary>
public interface ICondition<in TSubject> where TSubject : allows ref struct
{
    bool IsPassed(TSubject subject);
}

public interface IUnitCondition : ICondition<IUnit>;

/// <summary>Judges the marks of a unit.</summary>
public interface IAttributeCondition : ICondition<ReadOnlySpan<UnitAttribute>>;

/// <summary>Judges the marks of a hit.</summary>
public interface IDamageAttributeCondition : ICondition<IReadOnlyList<DamageAttribute>>;

/// <summary>Judges a hit together with the unit that it is aimed at.</summary>
public interface ICanPierceDamageCondition : ICondition<AimedHit>;

public readonly record struct AimedHit(IUnit Unit, IReadOnlyList<DamageAttribute> Attributes);
