namespace Arena.Game.Units.Conditions;

/// <summary>What is not asked for does not matter.</summary>
public sealed class CanPierceDamageCondition(IDamageAttributeCondition? attackCondition = null, IUnitCondition? attributesCondition = null)
    : ICanPierceDamageCondition
{
    public bool IsPassed(AimedHit hit) =>
        attackCondition?.IsPassed(hit.Attributes) != false && attributesCondition?.IsPassed(hit.Unit) != false;
}
