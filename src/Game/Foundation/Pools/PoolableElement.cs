namespace Arena.Game.Foundation.Pools;

/// <summary>A pooled thing of the battle. It gets its services once, when it is made.</summary>
public abstract class PoolableElement : PooledComponent;
