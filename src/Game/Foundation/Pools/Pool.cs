namespace Arena.Game.Foundation.Pools;

/// <summary>Lists an instance only once it has come back.</summary>
public abstract class Pool<T> : SimplePool<T> where T : Component
{
    /// <summary>Where new instances are put; at the root if null.</summary>
    public SceneObject? Parent { get; set; }

    public bool HasActive => Active.Count > 0;

    protected override T Instantiate() => Template.Build(World, Parent).Require<T>();
}

public sealed class ComponentPool : Pool<Component>;
