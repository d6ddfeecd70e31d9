namespace Arena.Engine.Scenes;

/// <summary>Start hooks and the updates that components asked for.</summary>
internal sealed class ComponentUpdates(World world)
{
    private readonly UpdateList<IFixedUpdate> _fixed = new(world, nameof(IFixedUpdate.FixedUpdate));
    private readonly UpdateList<IUpdate> _updates = new(world, nameof(IUpdate.Update));
    private readonly UpdateList<IAnimate> _animated = new(world, nameof(IAnimate.Animate));
    private readonly UpdateList<ILateUpdate> _late = new(world, nameof(ILateUpdate.LateUpdate));
    private readonly UpdateList<IRigUpdate> _rigs = new(world, nameof(IRigUpdate.UpdateRig));
    private readonly List<Component> _starting = [];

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
            _starting.Remove(component);
            return;
        }

        _fixed.Remove(component);
        _updates.Remove(component);
        _animated.Remove(component);
        _late.Remove(component);
        _rigs.Remove(component);
    }

    /// <summary>Start hooks of all who were switched on since, also of those whom a start hook switches on.</summary>
    public void Start()
    {
        while (_starting.Count > 0)
        {
            var component = _starting[0];
            _starting.RemoveAt(0);
            component.HasStarted = true;
            Add(component);
            component.RunStart();
        }
    }

    public void FixedUpdate(float deltaTime) => _fixed.Run(deltaTime, static (component, time) => component.FixedUpdate(time));
    public void Update(float deltaTime) => _updates.Run(deltaTime, static (component, time) => component.Update(time));
    public void Animate(float deltaTime) => _animated.Run(deltaTime, static (component, time) => component.Animate(time));
    public void LateUpdate(float deltaTime) => _late.Run(deltaTime, static (component, time) => component.LateUpdate(time));
    public void UpdateRigs(float deltaTime) => _rigs.Run(deltaTime, static (component, time) => component.UpdateRig(time));
}
