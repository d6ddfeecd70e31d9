/*
 * Keeps the shown windows on a stack, with the current one on top, and moves between them through
 * their Hide and TryShow commands. Show hides the current window, runs the matching transition,
 * then shows and pushes the new one. Back pops and hides the top, shows the one below, and runs
 * the transition last.
 */
namespace Arena.Game.UI.Navigation;

/// <summary>Shows one window after the other and finds the way back.</summary>
public interface IUINavigator
{
    /// <summary>
    /// Raised after TryShow, by Show and by Back alike.
    /// </summary>
    event Action<IWindowViewModelBase>? OnShowScreen;

    /// <summary>Only for windows that were left by going back.</summary>
    event Action<IWindowViewModelBase>? OnHideScreen;

    T Show<T>(Action? onCompleteAction = null) where T : class, IScreenViewModelBase;
    T Show<T>(bool asSingle, Action? onCompleteAction = null) where T : class, IPopupViewModelBase;
    void Show<T>(T model, Action? onCompleteAction) where T : class, IWindowViewModelBase;
    void Back(Action? onCompleteAction = null);
}

public sealed class UINavigator(NavigatorConfig config, IWindowProvider windowProvider) : IUINavigator
{
    private readonly Stack<IWindowViewModelBase> _history = [];

    public event Action<IWindowViewModelBase>? OnShowScreen;
    public event Action<IWindowViewModelBase>? OnHideScreen;

    private IWindowViewModelBase? Last => _history.Count > 0 ? _history.Peek() : null;

    public T Show<T>(Action? onCompleteAction) where T : class, IScreenViewModelBase
    {
        var model = windowProvider.GetScreen<T>();
        Show(model, onCompleteAction);
        return model;
    }

    public T Show<T>(bool asSingle, Action? onCompleteAction) where T : class, IPopupViewModelBase
    {
        var model = windowProvider.GetPopup<T>(asSingle);
        Show(model, onCompleteAction);
        return model;
    }

    public void Show<T>(T model, Action? onCompleteAction) where T : class, IWindowViewModelBase
    {
        var current = Last;
        // Asking for the window that is already on top does nothing, and onCompleteAction isn't
        // passed on either.
        if (current == model) return;
        current?.Hide.Execute(null);
        RunTransition(current, model);
        // Cleared before the push, so the anchor becomes the bottom: from [A, B], showing anchor C
        // leaves [C], and Back then does nothing.
        if (config.AnchorViews.Contains(model.GetType())) _history.Clear();
        model.TryShow.Execute(onCompleteAction);
        OnShowScreen?.Invoke(model);
        // Pushed only once TryShow has returned, so a window whose TryShow throws doesn't enter
        // the history.
        _history.Push(model);
    }

    /// <summary>The first window stays.</summary>
    public void Back(Action? onCompleteAction)
    {
        if (_history.Count <= 1) return;
        var current = _history.Pop();
        current.Hide.Execute(null);
        OnHideScreen?.Invoke(current);

        var next = _history.Peek();
        next.TryShow.Execute(onCompleteAction);
        OnShowScreen?.Invoke(next);
        RunTransition(current, next);
    }

    /// <summary>
    /// Runs the actions of the first entry whose two types are exactly those of the models. The
    /// very first window has no predecessor, so it matches no entry.
    /// </summary>
    private void RunTransition(IWindowViewModelBase? from, IWindowViewModelBase to)
    {
        foreach (var (transition, actions) in config.TransitionActions)
        {
            if (!transition.Equal(from, to)) continue;
            foreach (var action in actions) action.Execute(windowProvider);
            return;
        }
    }
}
