namespace Arena.Game.Combat;

/// <summary>One of the steps that a hit goes through.</summary>
public interface IChainLink<TLink> where TLink : class, IChainLink<TLink>
{
    string Name { get; }
    TLink? Next { get; }

    /// <summary>The end of the chain; itself when nothing follows.</summary>
    TLink Last { get; }

    /// <summary>
    /// Inserts a step, or a chain of them, right behind this one. Null cuts off the rest.
    /// Returns the last of the whole chain.
    /// </summary>
    TLink SetNext(TLink? next);
}

public abstract class ChainLink<TLink> : IChainLink<TLink> where TLink : class, IChainLink<TLink>
{
    public virtual string Name => GetType().Name;
    public TLink? Next { get; private set; }
    public TLink Last => Next?.Last ?? (TLink)(object)this;

    public TLink SetNext(TLink? next)
    {
        var rest = Next;
        Next = next;
        if (next is not null && rest is not null) next.Last.SetNext(rest);
        return Last;
    }
}
