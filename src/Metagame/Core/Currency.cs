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
