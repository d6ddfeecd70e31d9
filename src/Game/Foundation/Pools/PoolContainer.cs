namespace Arena.Game.Foundation.Pools;

/// <summary>The elements of one class and key. It starts empty and grows by need.</summary>
/// <param name="holder">Idle elements wait below it.</param>
/// <param name="make">Makes a switched-off element from a template, below the holder.</param>
/// <param name="keepsWorldPlace">Whether an element that comes back stays where it was in the world, or keeps its place below
/// its parent.</param>
public sealed class PoolContainer(SceneObject holder, Func<Template, SceneObject, PooledComponent> make, bool keepsWorldPlace)
{
    private readonly List<Template> _elementTemplates = [];
    private readonly List<PooledComponent> _activeElements = [];
    private readonly List<PooledComponent> _inactiveElements = [];

    private World World => holder.World;

    public void AddElementTemplate(Template template) => _elementTemplates.Add(template);

    public T RetrieveElement<T>(Action<T>? preCreate) where T : class
    {
        var element = TakeIdle() ?? Instantiate();
        var asked = element as T ?? throw new InvalidOperationException($"{element} is no {typeof(T).Name}.");
        element.IsIdle = false;
        preCreate?.Invoke(asked);
        _activeElements.Add(element);
        element.Activate();
        element.Subscribe();
        element.OnRetrieved();
        return asked;
    }

    /// <summary>One that is idle already, or was destroyed along with what it hung on, is left alone.</summary>
    public void ReturnElement(PooledComponent element)
    {
        if (!element.IsAlive() || element.IsIdle) return;

        // Idle first: some return themselves once more when they are switched off.
        element.IsIdle = true;
        _activeElements.Remove(element);
        element.Unsubscribe();
        element.OnReturned();
        element.Deactivate();
        if (!element.IsAlive()) return;
        element.Object.SetParent(holder, keepsWorldPlace);
        element.OnParked();
        _inactiveElements.Add(element);
    }

    public void ReturnAllElements()
    {
        foreach (var element in _activeElements.ToArray()) ReturnElement(element);
        _activeElements.Clear();
    }

    public List<T?> GetActiveElements<T>() where T : class => _activeElements.ConvertAll(element => element as T);

    /// <summary>The pool stays and grows again.</summary>
    public void DestroyElements()
    {
        foreach (var element in (PooledComponent[])[.. _activeElements, .. _inactiveElements]) element.Object.Destroy();
        _activeElements.Clear();
        _inactiveElements.Clear();
    }

    private PooledComponent? TakeIdle()
    {
        while (_inactiveElements.Count > 0)
        {
            var index = World.CosmeticRandom.Range(0, _inactiveElements.Count);
            var element = _inactiveElements[index];
            _inactiveElements.RemoveAt(index);
            if (element.IsAlive()) return element;
        }

        return null;
    }

    private PooledComponent Instantiate()
    {
        _activeElements.RemoveAll(static element => !element.IsAlive());
        var element = make(World.CosmeticRandom.Pick(_elementTemplates), holder);

        // Now, or its created hooks would overwrite what the first user sets up.
        element.Object.CreateComponents();
        element.InitPool(this);
        return element;
    }
}
