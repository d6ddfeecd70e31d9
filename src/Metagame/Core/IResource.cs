namespace Arena.Common.Metagame.Core;

public interface IMatchable<in T>
{
    /// <summary>Whether both count, or grant, the same thing. How much of it plays no part.</summary>
    bool IsMatch(T? other);
}

public interface ICloneable<out T>
{
    T Clone();
}

/// <summary>A countable thing the player owns. Whoever subscribes hears the amount at once and then every change.</summary>
public interface IResource : IMatchable<IResource>, ICloneable<IResource>, IObservable<int>
{
    int Amount { get; }
}
