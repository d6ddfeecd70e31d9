using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Engine.Scenes;

/// <summary>
/// A part of a scene object. Override the hooks that matter; for updates implement <see cref="IUpdate"/> and its kin.
/// What a component needs comes from the container through a method <c>Construct</c>, before any hook runs.
/// </summary>
public abstract class Component
{
    private SceneObject? _object;
    private bool _isEnabled = true;
    private bool _isCreated;

    public SceneObject Object =>
        _object ?? throw new InvalidOperationException($"{GetType().Name} is on no object yet. Add it with SceneObject.Add.");
    public Transform Transform => Object.Transform;
    public World World => Object.World;

    /// <summary>The component's own switch. It runs the enabled or disabled hook and nothing else.</summary>
    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            if (_isEnabled == value) return;
            _isEnabled = value;
            if (_object is { IsActive: true }) Refresh();
        }
    }

    /// <summary>Switched on, on an active object.</summary>
    public bool IsRunning { get; private set; }

    internal bool HasStarted { get; set; }
    internal bool IsDestroyed => _object?.IsDestroyed ?? false;

    /// <summary>Once, when the object is active for the first time.</summary>
    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    /// <summary>Once, before the first update.</summary>
    protected virtual void OnStart()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    /// <summary>At the end of the frame in which the object was destroyed, also if it never was active.</summary>
    protected virtual void OnDestroyed()
    {
    }

    /// <summary>Starts a routine that ends when the object is switched off. Returns null if it already is.</summary>
    public Routine? StartRoutine(IEnumerator steps) => Object.StartRoutine(steps, this);

    public override string ToString() => $"{_object?.Name ?? "(no object)"}.{GetType().Name}";

    /// <summary>The object, or one above it, has another parent now. Its place in the world is not settled yet.</summary>
    internal virtual void FollowParent()
    {
    }

    internal virtual void Attach(SceneObject owner)
    {
        if (_object is not null) throw new InvalidOperationException($"{this} can't be added to '{owner.Name}' as well.");
        _object = owner;
    }

    internal void Create()
    {
        if (_isCreated) return;
        _isCreated = true;
        Run(static component => component.OnCreated(), nameof(OnCreated));
    }

    /// <summary>Brings the hooks in line with the two switches. Safe to call from inside a hook.</summary>
    internal void Refresh()
    {
        if (ShouldRun == IsRunning) return;
        if (!IsRunning) Create();

        // The hook may have switched things off again.
        if (ShouldRun == IsRunning) return;
        IsRunning = !IsRunning;
        if (IsRunning)
        {
            World.Updates.Add(this);
            Run(static component => component.OnEnabled(), nameof(OnEnabled));
        }
        else
        {
            World.Updates.Remove(this);
            Run(static component => component.OnDisabled(), nameof(OnDisabled));
        }
    }

    internal void RunStart() => Run(static component => component.OnStart(), nameof(OnStart));

    internal void RunDestroyed() => Run(static component => component.OnDestroyed(), nameof(OnDestroyed));

    private bool ShouldRun => _isEnabled && Object.IsActive;

    private void Run(Action<Component> hook, string name)
    {
        try
        {
            hook(this);
        }
        catch (Exception error)
        {
            World.Report($"{this}.{name}", error);
        }
    }
}
