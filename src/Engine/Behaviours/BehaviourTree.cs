namespace Arena.Engine.Behaviours;

/// <summary>A tree as it is written down. Everybody who runs it has tasks and variables of his own.</summary>
/// <param name="Name">For whoever looks on.</param>
/// <param name="Build">Makes the tree's root.</param>
public sealed record TreeRecipe(string Name, Func<TreeVariables, TreeTask> Build);

/// <summary>Runs a behaviour tree, a step in every frame. Switched off it pauses and goes on later from there.</summary>
[UpdateOrder(-20)]
public sealed class BehaviourTree : Component, IUpdate
{
    private TreeTask? _root;

    public TreeVariables Variables { get; private set; } = new();

    /// <summary>Begins anew with another tree.</summary>
    public void Load(TreeRecipe recipe)
    {
        _root?.Abort();
        Variables = new();
        _root = recipe.Build(Variables);
        _root.Enter(World);
    }

    public void Set<T>(string variable, T value) => Variables.Get<T>(variable).Value = value;

    public void SendEvent(string eventName) => _root?.Hear(eventName);

    public void Update(float deltaTime) => _root?.Run();
}
