using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Scenes;

/// <summary>
/// A thing in the world: a name, a tag, a layer, a place, components, children.
/// A root starts switched off, so that it can be set up before any hook runs; a child starts switched on and follows its parent.
/// </summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private readonly List<Routine> _routines = [];
    private List<IDisposable>? _owned;

    // Stays set while a destroyed object waits for the end of the frame: until then its children go on.
    private bool _isSwitchedOn;

    public SceneObject(World world, string name)
    {
        World = world;
        Name = name;
        Transform = new(this);
        world.Objects.AddRoot(this);
    }

    public SceneObject(SceneObject parent, string name)
    {
        if (parent.IsDestroyed) throw new InvalidOperationException($"'{name}' can't be made below '{parent.Name}', which was destroyed.");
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
    public bool IsActive => _isSwitchedOn && !IsDestroyed;

    public bool IsDestroyed { get; private set; }

    /// <summary>Roots with this flag stay when another scene is loaded.</summary>
    public bool SurvivesSceneChange { get; set; }

    /// <summary>Place among the siblings. One that is too large means the last place.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (!Siblings.Remove(this)) return;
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
        return Add(component);
    }

    /// <summary>Returns the component.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (IsDestroyed) throw new InvalidOperationException($"'{Name}' was destroyed and takes no more components.");
        component.Attach(this);
        _components.Add(component);
        if (!IsActive) return component;
        component.Create();
        component.Refresh();
        return component;
    }

    public void SetActive(bool active)
    {
        if (IsDestroyed || IsSelfActive == active) return;
        IsSelfActive = active;
        Refresh();
    }

    /// <summary>Runs the created hooks that the first activation would run, and leaves the object switched off.</summary>
    public void CreateComponents()
    {
        for (var i = 0; i < _components.Count; i++) _components[i].Create();
        for (var i = 0; i < _children.Count; i++)
            if (_children[i].IsSelfActive)
                _children[i].CreateComponents();
    }

    /// <summary>Gives this object and everything below it a layer.</summary>
    public void SetLayerBelow(Layer layer)
    {
        Layer = layer;
        foreach (var child in _children) child.SetLayerBelow(layer);
    }

    /// <summary>Moves below another object, or to the root. Keeps either the local values or the place in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        if (parent == Parent || IsDestroyed) return;
        if (parent?.IsDestroyed == true)
            throw new InvalidOperationException($"'{Name}' can't move below '{parent.Name}', which was destroyed.");
        for (var at = parent; at is not null; at = at.Parent)
            if (at == this) throw new InvalidOperationException($"'{Name}' can't move below itself.");
        var (position, rotation, scale) = (Transform.Position, Transform.Rotation, Transform.Scale);
        Siblings.Remove(this);
        Parent = parent;
        Siblings.Add(this);
        Transform.Invalidate();
        FollowParent();
        if (keepWorldPlace) Transform.Place(position, rotation, scale);
        Refresh();
    }

    /// <summary>
    /// Gone at once for everyone who asks. Its components stop now, the destroyed hooks run at the end of the frame,
    /// and children who are moved elsewhere until then survive.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        Siblings.Remove(this);
        End();
        World.Objects.AddDestroyed(this);
    }

    /// <summary>Disposes something together with this object: subscriptions above all.</summary>
    public void Own(IDisposable thing)
    {
        if (IsDestroyed) thing.Dispose();
        else (_owned ??= []).Add(thing);
    }

    /// <summary>Starts a routine that ends when this object is switched off. Returns null if it already is.</summary>
    public Routine? StartRoutine(IEnumerator steps, string? name = null) =>
        StartRoutine(steps, (object)(name is null ? Name : $"{Name}.{name}"));

    public void StopRoutines()
    {
        while (_routines.Count > 0)
        {
            var routine = _routines[0];
            _routines.RemoveAt(0);
            routine.Stop();
        }
    }

    public override string ToString() => Name;

    internal Routine? StartRoutine(IEnumerator steps, object owner)
    {
        if (IsDestroyed) throw new InvalidOperationException($"'{Name}' was destroyed and starts no more routines.");
        if (!IsActive) return null;
        _routines.RemoveAll(static routine => !routine.IsRunning);
        return World.Routines.Start(steps, owner, _routines);
    }

    /// <summary>The end of the frame: children who are still here go the same way.</summary>
    internal void Leave()
    {
        // Switched off first, while they live: a thing that goes back to its pool then is saved.
        _isSwitchedOn = false;
        RefreshChildren();
        while (_children.Count > 0)
        {
            var child = _children[0];
            _children.RemoveAt(0);
            child.End();
            child.Leave();
        }

        for (var i = 0; i < _components.Count; i++) _components[i].RunDestroyed();
    }

    private void FollowParent()
    {
        foreach (var component in _components) component.FollowParent();
        foreach (var child in _children) child.FollowParent();
    }

    private void End()
    {
        IsDestroyed = true;
        StopComponents();
        if (_owned is null) return;
        foreach (var thing in _owned) World.Guard(thing.Dispose);
        _owned = null;
    }

    /// <summary>Brings activity in line with the switches above. A hook may change them again while this runs.</summary>
    private void Refresh()
    {
        var active = IsSelfActive && !IsDestroyed && (Parent?._isSwitchedOn ?? true);
        if (active == _isSwitchedOn) return;
        _isSwitchedOn = active;
        if (active) StartComponents();
        else StopComponents();
        RefreshChildren();
    }

    private void RefreshChildren()
    {
        for (var i = 0; i < _children.Count; i++)
        {
            var child = _children[i];
            child.Refresh();

            // A hook has moved children: look again from the first one. Those who are in line already do nothing.
            if (i >= _children.Count || _children[i] != child) i = -1;
        }
    }

    private void StartComponents()
    {
        for (var i = 0; i < _components.Count && IsActive; i++) _components[i].Create();
        for (var i = 0; i < _components.Count && IsActive; i++) _components[i].Refresh();
    }

    private void StopComponents()
    {
        StopRoutines();
        for (var i = 0; i < _components.Count; i++) _components[i].Refresh();
    }
}
