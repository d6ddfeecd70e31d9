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

    public SceneObject Object => _object ?? throw new InvalidOperationException($"{GetType().Name} is on no object yet. Add it with SceneObject.Add.");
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

    /// <summary>Starts a routine that ends when the object is switched off. Answers nothing if it already is.</summary>
    public Routine? StartRoutine(IEnumerator steps) => Object.StartRoutine(steps, GetType().Name);

    public override string ToString() => $"{_object?.Name ?? "(no object)"}.{GetType().Name}";

    internal virtual void Attach(SceneObject owner) => _object = owner;

    /// <summary>The object has another parent now. Its place in the world is not settled yet.</summary>
    internal virtual void FollowParent()
    {
    }

    internal void Create()
    {
        if (_isCreated) return;
        _isCreated = true;
        Guard(OnCreated, nameof(OnCreated));
    }

    /// <summary>Brings the hooks in line with the two switches. Safe to call from inside a hook.</summary>
    internal void Refresh()
    {
        var shouldRun = _isEnabled && Object is { IsActive: true, IsDestroyed: false };
        if (shouldRun == IsRunning) return;
        IsRunning = shouldRun;
        if (shouldRun)
        {
            Create();
            if (!IsRunning) return;
            World.Updates.Add(this);
            Guard(OnEnabled, nameof(OnEnabled));
        }
        else
        {
            World.Updates.Remove(this);
            Guard(OnDisabled, nameof(OnDisabled));
        }
    }

    internal void RunStart() => Guard(OnStart, nameof(OnStart));

    internal void RunDestroyed() => Guard(OnDestroyed, nameof(OnDestroyed));

    private void Guard(Action hook, string name)
    {
        try
        {
            hook();
        }
        catch (Exception error)
        {
            World.Report($"{this}.{name}", error);
        }
    }
}
