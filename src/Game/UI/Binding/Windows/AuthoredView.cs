namespace Arena.Game.UI.Binding.Windows;

/// <summary>A template, the view that sits on its root, and the mediators that fill it.</summary>
public sealed record AuthoredView(Type View, Template Template)
{
    /// <summary>Each binds one mediator.</summary>
    public IReadOnlyList<Action<Container>> Mediators { get; private init; } = [];

    public Type Model => View.GetProperty(nameof(IView<>.ViewModel))!.PropertyType;

    /// <summary>A component, or a window that is shown by its Show command alone.</summary>
    public static AuthoredView Of<TView>(Template template) where TView : Component => new(typeof(TView), template);

    public static AuthoredView Of<TView, TMediator>(Template template) where TView : Component where TMediator : class, IViewMediator =>
        Of<TView>(template).With<TMediator>();

    /// <summary>A further mediator. They are initialized in the order in which they are named.</summary>
    public AuthoredView With<TMediator>() where TMediator : class, IViewMediator =>
        this with { Mediators = [.. Mediators, container => container.Single<TMediator>().AsInterfaces()] };
}
