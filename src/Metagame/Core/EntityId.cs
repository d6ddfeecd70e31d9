namespace Arena.Common.Metagame.Core;

/// <summary>
/// A text that names one kind of thing. A missing id counts as an id without text, so <c>==</c> is the way to compare;
/// ids of different kinds are never equal.
/// </summary>
public abstract class EntityId<TSelf>(string? value) : IEquatable<TSelf> where TSelf : EntityId<TSelf>
{
    protected string? Value { get; } = value;

    public static implicit operator string?(EntityId<TSelf>? id) => id?.Value;

    public static bool operator ==(EntityId<TSelf>? left, EntityId<TSelf>? right) => left?.Value == right?.Value;
    public static bool operator !=(EntityId<TSelf>? left, EntityId<TSelf>? right) => !(left == right);

    public bool Equals(TSelf? other) => other?.Value is { } text && text == Value;
    public override bool Equals(object? obj) => Equals(obj as TSelf);
    public override int GetHashCode() => Value?.GetHashCode() ?? 0;
    public override string? ToString() => Value;
}
