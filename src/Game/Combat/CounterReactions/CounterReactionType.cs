namespace Arena.Game.Combat.CounterReactions;

/// <summary>A kind of counter reaction. Names compare ignoring case; an unset kind matches nothing, not even another unset one.</summary>
public readonly record struct CounterReactionType(string Name)
{
    public bool Equals(CounterReactionType other) =>
        Name is not null && string.Equals(Name, other.Name, StringComparison.OrdinalIgnoreCase);
    public override int GetHashCode() => Name?.GetHashCode(StringComparison.OrdinalIgnoreCase) ?? 0;
    public override string ToString() => Name;
}
