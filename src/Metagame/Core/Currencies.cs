namespace Arena.Common.Metagame.Core;

/// <summary>A resource of which there is only one kind, so that amounts can be compared like numbers.</summary>
public abstract class Currency<TSelf>(int amount) : Resource<TSelf>(amount), IEquatable<TSelf>
    where TSelf : Currency<TSelf>
{
    public static bool operator >(Currency<TSelf> a, Currency<TSelf> b) => Compare(a, b) > 0;
    public static bool operator <(Currency<TSelf> a, Currency<TSelf> b) => Compare(a, b) < 0;
    public static bool operator >=(Currency<TSelf> a, Currency<TSelf> b) => Compare(a, b) >= 0;
    public static bool operator <=(Currency<TSelf> a, Currency<TSelf> b) => Compare(a, b) <= 0;
    public static bool operator !=(Currency<TSelf>? a, Currency<TSelf>? b) => !(a == b);

    public static bool operator ==(Currency<TSelf>? a, Currency<TSelf>? b)
    {
        if (a is null || b is null) return a is null && b is null;
        return Compare(a, b) == 0;
    }

    public override bool IsMatch(IResource? other) => other is TSelf;
    public bool Equals(TSelf? other) => Compare(this, other!) == 0;
    public override bool Equals(object? obj) => obj is TSelf other && Equals(other);
    public override int GetHashCode() => base.GetHashCode();
}

/// <summary>The soft currency.</summary>
public sealed class Cash(int amount) : Currency<Cash>(amount)
{
    public Cash() : this(0)
    {
    }

    public override Resource Clone() => new Cash(Amount);
}

/// <summary>What the golden chest costs.</summary>
public sealed class HeroToken(int amount) : Currency<HeroToken>(amount)
{
    public HeroToken() : this(0)
    {
    }

    public override Resource Clone() => new HeroToken(Amount);
}

public sealed class AdToken(int amount) : Currency<AdToken>(amount)
{
    public AdToken() : this(0)
    {
    }

    public override Resource Clone() => new AdToken(Amount);
}
