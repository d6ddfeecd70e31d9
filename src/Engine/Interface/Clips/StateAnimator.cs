namespace Arena.Engine.Interface.Clips;

/// <summary>
/// A switch with the clip that plays when it is turned on. Turned off, the same clip runs backwards, unless there is another.
/// </summary>
public sealed record AnimatorSwitch(string Name, InterfaceClip On, InterfaceClip? Off = null);

/// <summary>
/// Shows the state of named switches. They keep their value while the object is hidden; when it comes back, it shows the end of that
/// state at once, and only a change from then on is played.
/// </summary>
public sealed class StateAnimator : Component, IAnimate
{
    private readonly List<Running> _switches = [];

    /// <summary>In the order in which they were added.</summary>
    public IReadOnlyList<string> Parameters => _switches.ConvertAll(running => running.Switch.Name);

    /// <summary>Goes on while the game is paused. For menus.</summary>
    public bool IsUnscaled { get; set; }

    public StateAnimator Add(AnimatorSwitch parameter)
    {
        _switches.Add(new(parameter));
        if (IsRunning) _switches[^1].Settle(Object);
        return this;
    }

    public void SetBool(string name, bool value)
    {
        var running = Find(name);
        if (running.IsOn == value) return;
        running.IsOn = value;
        running.Time = running.Switch.Off is null && running.Time < running.Length ? running.Length - running.Time : 0;
    }

    public void Animate(float deltaTime)
    {
        var seconds = IsUnscaled ? World.Clock.UnscaledDeltaTime : deltaTime;
        foreach (var running in _switches)
        {
            if (running.Time >= running.Length) continue;
            running.Time = Math.Min(running.Time + seconds, running.Length);
            running.Show(Object);
        }
    }

    protected override void OnEnabled()
    {
        foreach (var running in _switches) running.Settle(Object);
    }

    private Running Find(string name) =>
        _switches.Find(running => running.Switch.Name == name) ?? throw new KeyNotFoundException($"{this} has no parameter '{name}'.");

    private sealed class Running(AnimatorSwitch parameter)
    {
        public AnimatorSwitch Switch => parameter;
        public bool IsOn { get; set; }

        /// <summary>Since the last change.</summary>
        public float Time { get; set; } = float.PositiveInfinity;

        public float Length => Clip.Length;

        private InterfaceClip Clip => IsOn ? parameter.On : parameter.Off ?? parameter.On;

        /// <summary>Shows the end of the present state.</summary>
        public void Settle(SceneObject root)
        {
            Time = Length;
            Show(root);
        }

        public void Show(SceneObject root) => Clip.Sample(root, IsOn || parameter.Off is not null ? Time : Length - Time);
    }
}
