namespace Arena.Game.UI.Navigation;

/// <summary>The way from one kind of window to another. Each entry of the table is one of its own.</summary>
public sealed class WindowTransition(Type from, Type to)
{
    public Type From => from;
    public Type To => to;

    public bool Equal(IWindowViewModelBase? fromModel, IWindowViewModelBase? toModel) =>
        fromModel?.GetType() == from && toModel?.GetType() == to;
}

public sealed class NavigatorConfig(
    IReadOnlyList<Type> anchorViews, IReadOnlyList<(WindowTransition Transition, ITransitionAction[] Actions)> transitionActions)
{
    /// <summary>Windows at which the history begins anew.</summary>
    public IReadOnlyList<Type> AnchorViews => anchorViews;

    /// <summary>What else happens on the way. The first entry that fits counts.</summary>
    public IReadOnlyList<(WindowTransition Transition, ITransitionAction[] Actions)> TransitionActions => transitionActions;
}
