namespace Arena.Game.Units.Attributes;

/// <summary>The marks of hits that the game itself sets or reads.</summary>
public static class DamageAttributesUtility
{
    /// <summary>The target does not turn to its attacker.</summary>
    public static readonly DamageAttribute DisableFacing = new("IgnoreAutoFacing");

    /// <summary>The target is kept at a distance by the hit.</summary>
    public static readonly DamageAttribute PullToSource = new(nameof(PullToSource));

    /// <summary>The last hit of a combo.</summary>
    public static readonly DamageAttribute ComboFinished = new(nameof(ComboFinished));

    public static readonly DamageAttribute KnockDown = new(nameof(KnockDown));

    /// <summary>Hits friends too.</summary>
    public static readonly DamageAttribute IgnoreTeam = new(nameof(IgnoreTeam));

    public static bool PassedCondition(
        IReadOnlyList<DamageAttribute> attributes, DamageAttribute attribute, AttributeConditionOperator conditionOperator) =>
        Contains(attributes, attribute) == (conditionOperator == AttributeConditionOperator.Included);

    /// <summary>Has all of them.</summary>
    public static bool HasAttributes(this DamageObject damage, params ReadOnlySpan<DamageAttribute> attributes)
    {
        foreach (var attribute in attributes)
            if (!damage.Data.Attributes.Contains(attribute))
                return false;
        return true;
    }

    private static bool Contains(IReadOnlyList<DamageAttribute> attributes, DamageAttribute attribute)
    {
        for (var i = 0; i < attributes.Count; i++)
            if (attributes[i] == attribute)
                return true;
        return false;
    }
}
