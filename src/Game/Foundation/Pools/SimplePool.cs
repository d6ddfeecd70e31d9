/*
 * Spawn hands out the first listed instance that is switched off, or has the subclass build one
 * through Instantiate; Despawn switches an instance off and lists it again. A reused instance
 * leaves the list while it is in use, but a subclass may list a new one at once, so it is the
 * inactive object, not the listing, that marks an instance as free.
 */
namespace Arena.Game.Foundation.Pools;

/// <summary>
/// A local pool, filled from one template. It lists the free instances and drops those that were destroyed.
/// </summary>
public abstract class SimplePool<T> : Component where T : Component
{
    private readonly List<T> _pool = [];

    public required Template Template { get; set; }

    /// <summary>Makes some instances beforehand.</summary>
    public bool InitOnStart { get; set; }

    public int CountInstancedObjectsOnStart { get; set; }

    public IReadOnlyList<T> Pool => _pool;

    /// <summary>The listed instances whose object is active.</summary>
    public List<T> Active => _pool.FindAll(static instance => instance.IsAlive() && instance.Object.IsActive);

    public void Init()
    {
        if (InitOnStart) InitDefault();
    }

    public void InitDefault()
    {
        // Despawn switches each new instance off and lists it, so that Spawn finds it as free.
        for (var i = 0; i < CountInstancedObjectsOnStart; i++) Despawn(Instantiate());
    }

    public virtual T Spawn()
    {
        // Destroyed instances go first, since the search below reads the object of each entry.
        ClearAllEmptyObjects();
        var index = _pool.FindIndex(static instance => !instance.Object.IsActive);
        var spawned = index < 0 ? Instantiate() : _pool[index];
        if (index >= 0) _pool.RemoveAt(index);
        spawned.Object.SetActive(true);
        return spawned;
    }

    public T Spawn(Vector3 position, Quaternion rotation)
    {
        var spawned = Spawn();
        spawned.Transform.Position = position;
        spawned.Transform.Rotation = rotation;
        return spawned;
    }

    public virtual void Despawn(T? instance)
    {
        if (!instance.IsAlive())
        {
            ClearAllEmptyObjects();
            return;
        }

        instance.Object.SetActive(false);
        List(instance);
    }

    /// <summary>Despawns every listed instance that is active.</summary>
    public void ClearScene()
    {
        foreach (var instance in Active) Despawn(instance);
    }

    public virtual void Reset() => ClearScene();

    public void ClearAllEmptyObjects() => _pool.RemoveAll(static instance => !instance.IsAlive());

    protected abstract T Instantiate();

    protected override void OnCreated() => Init();

    protected void List(T instance)
    {
        // Keeps one entry per instance: one that was listed when it was made comes here again on
        // its Despawn.
        if (!_pool.Contains(instance)) _pool.Add(instance);
    }
}
