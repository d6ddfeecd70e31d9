/*
 * Files pools under an element's exact class together with a key. Derived managers fill the table
 * through AddTemplate; retrieving and returning then only look pools up and pass the work on to
 * them. Retrieving from an unknown pool gives null, while the other operations throw.
 */
namespace Arena.Game.Foundation.Pools;

/// <summary>All pools of one kind of element. They outlive every scene.</summary>
public abstract class AbstractPoolsManager<TElement>(World world) : IElementPools<TElement> where TElement : PooledComponent
{
    private readonly Dictionary<(Type Class, string Key), PoolContainer> _pools = [];
    private readonly HashSet<(Type, string)> _missed = [];

    /// <summary>
    /// The lookup uses T itself, so elements filed under a subclass are not found through their
    /// base class.
    /// </summary>
    public T? RetrieveElement<T>(string key, Action<T>? preCreate = null) where T : class, TElement
    {
        if (_pools.TryGetValue((typeof(T), key), out var pool)) return pool.RetrieveElement(preCreate);
        // Add is true only the first time, so a missing pool that is asked for on every frame logs
        // one error.
        if (_missed.Add((typeof(T), key))) world.Logger.Error($"No pool has a {typeof(T).Name} named '{key}'.");
        return null;
    }

    /// <summary>
    /// Goes by the runtime class of the element, whatever type the caller's variable has.
    /// </summary>
    public void ReturnElement(TElement element, string key) => PoolOf(element.GetType(), key).ReturnElement(element);

    public void ReturnElements<T>(string key) where T : TElement => PoolOf(typeof(T), key).ReturnAllElements();
    public List<T?> GetActiveElements<T>(string key) where T : class, TElement => PoolOf(typeof(T), key).GetActiveElements<T>();
    public void DestroyElements<T>(string key) where T : TElement => PoolOf(typeof(T), key).DestroyElements();

    protected void AddTemplate(Type elementClass, string key, Template template, Func<SceneObject, PoolContainer> createPool)
    {
        // Further templates for the same class and key join the existing pool, and createPool is
        // then not called.
        if (!_pools.TryGetValue((elementClass, key), out var pool))
        {
            var holder = new SceneObject(world, $"pool.{key}") { SurvivesSceneChange = true };
            holder.SetActive(true);
            _pools[(elementClass, key)] = pool = createPool(holder);
        }

        pool.AddElementTemplate(template);
    }

    private PoolContainer PoolOf(Type elementClass, string key) =>
        _pools.TryGetValue((elementClass, key), out var pool)
            ? pool
            : throw new KeyNotFoundException($"No pool has a {elementClass.Name} named '{key}'.");
}
