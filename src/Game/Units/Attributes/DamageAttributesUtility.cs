namespace Arena.Game.Units.Attributes;

/// <summary>The damage attributes that the game itself sets or reads.</summary>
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

    public static DamageAttribute Copy(this DamageAttribute attribute) => new(attribute.Name);

    /// <summary>A new list; an empty one for null.</summary>
    public static List<DamageAttribute> Copy(this List<DamageAttribute>? attributes) => attributes is null ? [] : [.. attributes];

    /// <summary>The hit's own list, not a copy.</summary>
    public static List<DamageAttribute> Attributes(this DamageObject damage) => damage.Data.Attributes;

    /// <summary>Has all of them.</summary>
    public static bool HasAttributes(this DamageObject damage, params ReadOnlySpan<DamageAttribute> attributes)
    {
        foreach (var attribute in attributes)
            if (!damage.Attributes().Contains(attribute))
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
