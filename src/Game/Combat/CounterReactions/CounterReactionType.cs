namespace Arena.Game.Combat.CounterReactions;

/// <summary>A named way to answer a hit. Letter case plays no part.</summary>
public readonly record struct CounterReactionType(string Name)
{
    public bool Equals(CounterReactionType other) => string.Equals(Name, other.Name, StringComparison.OrdinalIgnoreCase);
    public override int GetHashCode() => Name?.GetHashCode(StringComparison.OrdinalIgnoreCase) ?? 0;
    public override string ToString() => Name;
}
