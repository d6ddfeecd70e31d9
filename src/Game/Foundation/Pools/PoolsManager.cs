namespace Arena.Game.Foundation.Pools;

public sealed class PoolsManager : AbstractPoolsManager<PoolableElement>, IPoolsManager
{
    private readonly Container _container;

    public PoolsManager(World world, Container container, PoolableElementsStorage storage) : base(world)
    {
        _container = container;
        foreach (var (tag, elementClass, template) in storage.PoolableElements)
            AddTemplate(elementClass, tag, template, holder => new(holder, Make, keepsWorldPlace: false));
    }

    private PooledComponent Make(Template template, SceneObject holder) => _container.Build<PoolableElement>(template, holder);
}

/// <summary>What the pools are filled from. Several templates may share a tag; then one is drawn for each new element.</summary>
public sealed class PoolableElementsStorage : AuthoredAsset
{
    public IReadOnlyList<PoolableElementContainer> PoolableElements { get; set; } = [];
}

public sealed record PoolableElementContainer(string Tag, Type ElementClass, Template Template)
{
    /// <param name="tag">The pool's name.</param>
    /// <param name="template">Has a component of exactly this class.</param>
    public static PoolableElementContainer Of<T>(string tag, Template template) where T : PoolableElement => new(tag, typeof(T), template);
}
