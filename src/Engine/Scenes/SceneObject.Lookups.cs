namespace Arena.Engine.Scenes;

/// <summary>Ways from an object to components and to other objects.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first component of a class, a base class or an interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{Name}' has no {typeof(T).Name}. Add one where the object is built.");

    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive) return null;
        if (Get<T>() is { } found) return found;
        foreach (var child in _children)
            if (child.GetInChildren<T>(includeInactive) is { } below)
                return below;
        return null;
    }

    /// <summary>Fills the caller's list, own components first, then the children's.</summary>
    public void GetAll<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive) return;
        foreach (var component in _components)
            if (component is T found)
                into.Add(found);
        foreach (var child in _children) child.GetAll(into, includeInactive);
    }

    public T? GetInParents<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>A child by its exact name, or by a path of names with '/' between them.</summary>
    public SceneObject? FindChild(string path)
    {
        var at = this;
        foreach (var name in path.Split('/'))
        {
            at = at._children.Find(child => child.Name == name);
            if (at is null) return null;
        }

        return at;
    }
}
