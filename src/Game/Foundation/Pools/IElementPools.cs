namespace Arena.Game.Foundation.Pools;

/// <summary>Reusable objects by class and key.</summary>
public interface IElementPools<in TElement> where TElement : class
{
    /// <summary>
    /// An element of exactly this class, switched on. Nothing, and an error in the log, when no pool has the class and key.
    /// </summary>
    /// <param name="key">The pool's name.</param>
    /// <param name="preCreate">Sets the element up while it is still switched off: place, size, lifetime.</param>
    T? RetrieveElement<T>(string key, Action<T>? preCreate = null) where T : class, TElement;

    /// <summary>An unknown class or key is an error.</summary>
    void ReturnElement(TElement element, string key);
}

/// <summary>Projectiles, loot, muzzle flashes, trails and markers.</summary>
public interface IPoolsManager : IElementPools<PoolableElement>;

/// <summary>Effects by their tag.</summary>
public interface IEffectsPoolsManger : IElementPools<AbstractPoolableElement>;
