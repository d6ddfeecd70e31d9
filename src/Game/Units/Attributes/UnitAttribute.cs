namespace Arena.Game.Units.Attributes;

/// <summary>A named mark by which the parts of a unit tell each other what it is doing. Content may name marks of its own.</summary>
public readonly record struct UnitAttribute(string Name)
{
    public override string ToString() => Name;
}

/// <summary>A named mark of a hit.</summary>
public readonly record struct DamageAttribute(string Name)
{
    public override string ToString() => Name;
}

public enum AttributeConditionOperator
{
    Included,
    Excluded,
}
