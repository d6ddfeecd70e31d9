using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Scenes;

/// <summary>
/// A thing in the world: a name, a tag, a layer, a place, components, children.
/// A root starts switched off, so that it can be set up before any hook runs; a child starts switched on and follows its parent.
/// </summary>
public sealed class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private readonly List<Routine> _routines = [];

    public SceneObject(World world, string name)
    {
        World = world;
        Name = name;
        Transform = new(this);
        world.Objects.AddRoot(this);
    }

    public SceneObject(SceneObject parent, string name)
    {
        World = parent.World;
        Name = name;
        Transform = new(this);
        IsSelfActive = true;
        Parent = parent;
        parent._children.Add(this);
        Refresh();
    }

    public World World { get; }
    public Transform Transform { get; }
    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>Each object has its own; children do not inherit it.</summary>
    public Layer Layer { get; set; }

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<Component> Components => _components;

    /// <summary>The object's own switch, whatever its parents say.</summary>
    public bool IsSelfActive { get; private set; }

    /// <summary>Switched on together with all its parents.</summary>
    public bool IsActive { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Roots with this flag stay when another scene is loaded.</summary>
    public bool SurvivesSceneChange { get; set; }

    /// <summary>Place among the siblings. One that is too large means the last place.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            Siblings.Remove(this);
            Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
        }
    }

    internal List<SceneObject> Children => _children;
    private List<SceneObject> Siblings => Parent?._children ?? World.Objects.Roots;

    public int ChildCount => _children.Count;
    public SceneObject GetChild(int index) => _children[index];

    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T();
        setUp?.Invoke(component);
        Add(component);
        return component;
    }

    public void Add(Component component)
    {
        if (IsDestroyed) throw new InvalidOperationException($"'{Name}' was destroyed and takes no more components.");
        component.Attach(this);
        _components.Add(component);
        if (!IsActive) return;
        component.Create();
        component.Refresh();
    }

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

    public void SetActive(bool active)
    {
        if (IsDestroyed || IsSelfActive == active) return;
        IsSelfActive = active;
        Refresh();
    }

    /// <summary>Moves below another object, or to the root. Keeps either the local values or the place in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent || IsDestroyed) return;
        if (parent?.IsDestroyed == true) throw new InvalidOperationException($"'{Name}' can't move below '{parent.Name}', which was destroyed.");
        for (var at = parent; at is not null; at = at.Parent)
            if (at == this) throw new InvalidOperationException($"'{Name}' can't move below itself.");
        var (position, rotation) = (Transform.Position, Transform.Rotation);
        var scale = Transform.Scale;
        Siblings.Remove(this);
        Parent = parent;
        Siblings.Add(this);
        Transform.Invalidate();
        foreach (var component in _components) component.FollowParent();
        if (keepWorldPlace)
        {
            Transform.Position = position;
            Transform.Rotation = rotation;
            Transform.LocalScale = parent is null ? scale : scale / parent.Transform.Scale;
        }

        Refresh();
    }

    /// <summary>
    /// Gone at once for everyone who asks. Its components stop now, the destroyed hooks run at the end of the frame,
    /// and children who are moved elsewhere until then survive.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        Siblings.Remove(this);
        StopComponents();
        World.Objects.AddDestroyed(this);
    }

    /// <summary>Starts a routine that ends when this object is switched off. Answers nothing if it already is.</summary>
    public Routine? StartRoutine(IEnumerator steps, string? name = null)
    {
        if (IsDestroyed) throw new InvalidOperationException($"'{Name}' was destroyed and starts no more routines.");
        if (!IsActive) return null;
        _routines.RemoveAll(static routine => !routine.IsRunning);
        return World.Routines.Start(steps, name is null ? Name : $"{Name}.{name}", _routines);
    }

    public void StopRoutines()
    {
        foreach (var routine in _routines.ToArray()) routine.Stop();
        _routines.Clear();
    }

    public override string ToString() => Name;

    /// <summary>The end of the frame: children who are still here go the same way.</summary>
    internal void Leave()
    {
        foreach (var child in _children)
        {
            child.IsDestroyed = true;
            child.StopComponents();
            child.Leave();
        }

        _children.Clear();
        foreach (var component in _components) component.RunDestroyed();
    }

    /// <summary>Brings activity in line with the switches above. A hook may change them again while this runs.</summary>
    private void Refresh()
    {
        var active = IsSelfActive && !IsDestroyed && (Parent?.IsActive ?? true);
        if (active == IsActive) return;
        IsActive = active;
        if (active) StartComponents();
        else StopComponents();
        foreach (var child in _children.ToArray())
            if (child.Parent == this)
                child.Refresh();
    }

    private void StartComponents()
    {
        for (var i = 0; i < _components.Count && IsActive; i++) _components[i].Create();
        for (var i = 0; i < _components.Count && IsActive; i++) _components[i].Refresh();
    }

    private void StopComponents()
    {
        for (var i = 0; i < _components.Count; i++) _components[i].Refresh();
        StopRoutines();
    }
}
