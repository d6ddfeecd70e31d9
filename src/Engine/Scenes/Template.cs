using System.Numerics;
using Arena.Engine.Composition;

namespace Arena.Engine.Scenes;

/// <summary>A recipe for scene objects: each build starts from nothing, so copies never share anything by accident.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name => name;

    /// <summary>A new object, switched off. Nothing is injected.</summary>
    public SceneObject Build(World world, SceneObject? parent = null)
    {
        var root = new SceneObject(world, name);
        build(root);
        if (parent is not null) root.SetParent(parent, keepWorldPlace: false);
        return root;
    }

    /// <summary>A new object in its place, switched on. For things that ask nothing of a container.</summary>
    public SceneObject Spawn(World world, Vector3 position)
    {
        var root = Build(world);
        root.Transform.Position = position;
        root.SetActive(true);
        return root;
    }
}

public static class TemplateExtensions
{
    /// <summary>
    /// Builds a template and gives every component what it asks for, before any hook has run. The object is still switched off:
    /// set it up, then activate it.
    /// </summary>
    public static SceneObject Build(this Container container, Template template, SceneObject? parent = null, params object[] arguments)
    {
        var root = template.Build(container.Resolve<World>(), parent);
        container.InjectAll(root, arguments);
        return root;
    }

    /// <summary>The same, answering a component of the new object.</summary>
    public static T Build<T>(this Container container, Template template, SceneObject? parent = null, params object[] arguments) where T : class =>
        container.Build(template, parent, arguments).GetInChildren<T>(includeInactive: true)
        ?? throw new InvalidOperationException($"The template '{template.Name}' has no {typeof(T).Name}.");

    /// <summary>Gives all components of an object and its children what they ask for, inactive ones included.</summary>
    public static void InjectAll(this Container container, SceneObject root, params object[] arguments)
    {
        var components = new List<Component>();
        root.GetAll(components, includeInactive: true);
        foreach (var component in components) container.Inject(component, arguments);
    }
}
