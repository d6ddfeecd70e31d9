using Arena.Engine.Composition;
using Arena.Engine.Routines;

namespace Arena.Engine.Scenes;

/// <summary>
/// Replaces one scene by another between two frames. Objects that survive stay;
/// loading the active scene again builds it anew.
/// </summary>
public sealed class SceneChanger
{
    private readonly World _world;
    private readonly Dictionary<string, SceneRecipe> _recipes = [];
    private readonly List<Lifecycle> _running = [];
    private readonly Queue<SceneLoad> _additions = new();
    private Container? _container;
    private SceneLoad? _asked;

    internal SceneChanger(World world) => _world = world;

    public string ActiveScene { get; private set; } = "";

    /// <summary>The container whose children the scenes' own containers are.</summary>
    public void Use(Container container) => _container = container;

    public void Add(SceneRecipe recipe) => _recipes[recipe.Name] = recipe;

    public bool Knows(string name) => _recipes.ContainsKey(name);

    /// <summary>The change happens at the end of this frame. Of several single loads in one frame the last one holds.</summary>
    public SceneLoad Load(string name, LoadMode mode = LoadMode.Single)
    {
        if (!_recipes.TryGetValue(name, out var recipe))
            throw new KeyNotFoundException($"There is no scene '{name}'. Known are: {string.Join(", ", _recipes.Keys)}.");
        if (mode == LoadMode.Additive)
        {
            var addition = new SceneLoad(recipe);
            _additions.Enqueue(addition);
            return addition;
        }

        if (_asked?.Recipe != recipe) _asked = new(recipe);
        return _asked;
    }

    internal void ChangeIfAsked()
    {
        if (_asked is { } load)
        {
            _asked = null;
            Leave();
            ActiveScene = load.Recipe.Name;
            Enter(load.Recipe);
            load.IsDone = true;
        }

        while (_additions.TryDequeue(out var addition))
        {
            Enter(addition.Recipe);
            addition.IsDone = true;
        }
    }

    private void Leave()
    {
        foreach (var root in _world.Objects.Roots.ToArray())
            if (!root.SurvivesSceneChange)
                root.SetActive(false);
        foreach (var root in _world.Objects.Roots.ToArray())
            if (!root.SurvivesSceneChange)
                root.Destroy();
        _world.Objects.RemoveDestroyed();
        foreach (var scene in _running) scene.Dispose();
        _running.Clear();
    }

    private void Enter(SceneRecipe recipe)
    {
        var container = (_container ?? new Container()).CreateChild();
        if (container.TryResolve<World>() is null) container.Instance(_world);
        Try(recipe.Name, () => container.Install(recipe.Installers));
        var roots = new List<SceneObject>();
        foreach (var template in recipe.Objects) Try(template.Name, () => roots.Add(template.Build(_world)));
        foreach (var root in roots)
            if (!Try(root.Name, () => container.InjectAll(root)))
                root.Destroy();
        Try(recipe.Name, () => _running.Add(_world.Loop.Run(container)));
        foreach (var root in roots) root.SetActive(true);
    }

    /// <summary>An object that fails to build is reported and left out; the rest of the scene still loads.</summary>
    private bool Try(string what, Action build) => _world.Try($"'{what}' in the scene '{ActiveScene}'", build);
}

public enum LoadMode
{
    /// <summary>Replaces all that is loaded.</summary>
    Single,

    /// <summary>Joins it, until the next single load.</summary>
    Additive,
}

/// <summary>A scene change that was asked for. A routine may yield it.</summary>
public sealed class SceneLoad : IAwaited
{
    internal SceneLoad(SceneRecipe recipe) => Recipe = recipe;

    internal SceneRecipe Recipe { get; }

    /// <summary>The new scene's objects are injected and created.</summary>
    public bool IsDone { get; internal set; }
}
