using Arena.Engine.Composition;

namespace Arena.Engine.Scenes;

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
    public static T Build<T>(this Container container, Template template, SceneObject? parent = null, params object[] arguments)
        where T : class =>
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
