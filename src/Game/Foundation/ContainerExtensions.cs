namespace Arena.Game.Foundation;

/// <summary>Kinds of bindings that the game's installers share.</summary>
public static class ContainerExtensions
{
    /// <summary>Binds the authored setting of this type.</summary>
    public static BindingSyntax<T> Setting<T>(this Container container) where T : class =>
        container.Getter(asking => asking.Resolve<IConfigProviderService>().Get<T>());

    /// <summary>Binds a component of a template, which is built and activated on first use.</summary>
    public static BindingSyntax<T> PlaceOnce<T>(this Container container, Template template, SceneObject? parent = null)
        where T : Component => container.Once(() =>
    {
        var placed = container.Build<T>(template, parent);
        placed.Object.SetActive(true);
        return placed;
    });

    /// <summary>Binds an object that is made on first use.</summary>
    public static BindingSyntax<T> Once<T>(this Container container, Func<T> make) where T : class
    {
        T? made = null;
        return container.Getter(_ => made ??= make());
    }
}
