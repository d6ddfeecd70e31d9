namespace Arena.Engine.Scenes;

/// <summary>Every object of the world, through its roots.</summary>
public sealed class SceneObjects
{
    private readonly List<SceneObject> _destroyed = [];

    internal List<SceneObject> Roots { get; } = [];

    /// <summary>The first active component of a class or an interface.</summary>
    public T? Find<T>() where T : class
    {
        foreach (var root in Roots)
            if (root.GetInChildren<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first active object with a tag.</summary>
    public SceneObject? FindWithTag(string tag) => FindActive(Roots, sceneObject => sceneObject.Tag == tag);

    /// <summary>The first active object with a name.</summary>
    public SceneObject? FindNamed(string name) => FindActive(Roots, sceneObject => sceneObject.Name == name);

    /// <summary>Fills the caller's list with all components of a class or an interface.</summary>
    public void FindAll<T>(List<T> into, bool includeInactive = false) where T : class
    {
        foreach (var root in Roots) root.GetAll(into, includeInactive);
    }

    internal void AddRoot(SceneObject root) => Roots.Add(root);

    internal void AddDestroyed(SceneObject sceneObject) => _destroyed.Add(sceneObject);

    /// <summary>Runs the destroyed hooks, also of what those hooks destroy.</summary>
    internal void RemoveDestroyed()
    {
        for (var i = 0; i < _destroyed.Count; i++) _destroyed[i].Leave();
        _destroyed.Clear();
    }

    private static SceneObject? FindActive(List<SceneObject> among, Predicate<SceneObject> wanted)
    {
        foreach (var sceneObject in among)
        {
            if (!sceneObject.IsActive) continue;
            if (wanted(sceneObject)) return sceneObject;
            if (FindActive(sceneObject.Children, wanted) is { } below) return below;
        }

        return null;
    }
}
