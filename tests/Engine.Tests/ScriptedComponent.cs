namespace Arena.Engine.Tests;

/// <summary>Does in each hook what a test tells it, and notes that the hook ran.</summary>
public sealed class ScriptedComponent : Component, IFixedUpdate, IUpdate, IAnimate, ILateUpdate, IRigUpdate
{
    public List<string> Heard { get; set; } = [];
    public Action? Created { get; set; }
    public Action? Enabled { get; set; }
    public Action? Started { get; set; }
    public Action? Updated { get; set; }
    public Action? Disabled { get; set; }
    public Action? Destroyed { get; set; }

    protected override void OnCreated() => Run("created", Created);
    protected override void OnEnabled() => Run("enabled", Enabled);
    protected override void OnStart() => Run("start", Started);
    protected override void OnDisabled() => Run("disabled", Disabled);
    protected override void OnDestroyed() => Run("destroyed", Destroyed);
    public void FixedUpdate(float deltaTime) => Heard.Add("fixed");
    public void Update(float deltaTime) => Run("update", Updated);
    public void Animate(float deltaTime) => Heard.Add("animate");
    public void LateUpdate(float deltaTime) => Heard.Add("late");
    public void UpdateRig(float unscaledDeltaTime) => Heard.Add("rig");

    private void Run(string hook, Action? action)
    {
        Heard.Add(hook);
        action?.Invoke();
    }
}
