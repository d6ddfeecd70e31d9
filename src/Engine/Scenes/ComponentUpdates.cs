/*
 * Keeps components in one list per kind of update and calls them when the matching pass runs.
 * Component.Refresh adds and removes them as they are switched on and off. One that has not
 * started waits in _starting; every pass first empties that list through Start, which moves each
 * component into the update lists and runs its start hook.
 */
namespace Arena.Engine.Scenes;

/// <summary>
/// Start hooks and the updates that components asked for. Whoever was switched on since the last pass is started
/// before the next one, so no update of any kind comes before the start hook.
/// </summary>
internal sealed class ComponentUpdates(World world)
{
    private readonly UpdateList<IFixedUpdate> _fixed = new(world, nameof(IFixedUpdate.FixedUpdate));
    private readonly UpdateList<IUpdate> _updates = new(world, nameof(IUpdate.Update));
    private readonly UpdateList<IAnimate> _animated = new(world, nameof(IAnimate.Animate));
    private readonly UpdateList<ILateUpdate> _late = new(world, nameof(ILateUpdate.LateUpdate));
    private readonly UpdateList<IRigUpdate> _rigs = new(world, nameof(IRigUpdate.UpdateRig));
    private readonly List<Component?> _starting = [];

    public void Add(Component component)
    {
        if (!component.HasStarted)
        {
            _starting.Add(component);
            return;
        }

        _fixed.Add(component);
        _updates.Add(component);
        _animated.Add(component);
        _late.Add(component);
        _rigs.Add(component);
    }

    public void Remove(Component component)
    {
        if (!component.HasStarted)
        {
            var index = _starting.IndexOf(component);
            // Leaves a gap instead of closing it up, because a start hook may switch off another
            // component while Start walks this list by index.
            if (index >= 0) _starting[index] = null;
            return;
        }

        _fixed.Remove(component);
        _updates.Remove(component);
        _animated.Remove(component);
        _late.Remove(component);
        _rigs.Remove(component);
    }

    public void FixedUpdate(float deltaTime) => Run(_fixed, deltaTime, static (component, time) => component.FixedUpdate(time));
    public void Update(float deltaTime) => Run(_updates, deltaTime, static (component, time) => component.Update(time));
    public void Animate(float deltaTime) => Run(_animated, deltaTime, static (component, time) => component.Animate(time));
    public void LateUpdate(float deltaTime) => Run(_late, deltaTime, static (component, time) => component.LateUpdate(time));
    public void UpdateRigs(float deltaTime) => Run(_rigs, deltaTime, static (component, time) => component.UpdateRig(time));

    private void Run<T>(UpdateList<T> list, float deltaTime, Action<T, float> call) where T : class
    {
        Start();
        list.Run(deltaTime, call);
    }

    /// <summary>Also starts those whom a start hook switches on.</summary>
    private void Start()
    {
        // The count is read anew each time round, so components appended by a start hook are
        // reached in the same walk.
        for (var i = 0; i < _starting.Count; i++)
        {
            if (_starting[i] is not { } component) continue;
            _starting[i] = null;
            // Must be set before Add, which would otherwise put the component back in the waiting
            // list. Add in turn comes before the hook: if the hook switches its own component off,
            // Remove then finds it in the update lists.
            component.HasStarted = true;
            Add(component);
            component.RunStart();
        }

        _starting.Clear();
    }
}
