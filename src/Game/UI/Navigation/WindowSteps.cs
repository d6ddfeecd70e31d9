namespace Arena.Game.UI.Navigation;

/// <summary>A window as a step of the game's flow: show it, and go on when it hides. Disposing a result gives up the wait.</summary>
public static class WindowSteps
{
    /// <summary>Runs once, at the window's next Hide.</summary>
    public static IDisposable WhenHidden(this IWindowViewModelBase window, Action next)
    {
        var isWaiting = true;
        window.Hide.AddListener(GoOn);
        return new Cleanup(StopWaiting);

        void GoOn(Action? completeAction)
        {
            // A command still runs a listener that an earlier listener has removed.
            if (!isWaiting) return;
            StopWaiting();
            next();
        }

        void StopWaiting()
        {
            isWaiting = false;
            window.Hide.RemoveListener(GoOn);
        }
    }

    /// <summary>A window with nothing to show hides at once, so <paramref name="next"/> may run before this returns.</summary>
    public static IDisposable ShowThen(this IWindowViewModelBase window, Action next)
    {
        var waiting = window.WhenHidden(next);
        Open(window, () => window.TryShow.Execute(null));
        return waiting;
    }

    /// <summary>The same through the navigator, with its history and transition rules.</summary>
    public static IDisposable ShowThen(this IUINavigator navigator, IWindowViewModelBase window, Action next)
    {
        var waiting = window.WhenHidden(next);
        navigator.Open(window);
        return waiting;
    }

    /// <summary>Hides the window again if it fails: half open it may have no way out.</summary>
    public static void Open(this IUINavigator navigator, IWindowViewModelBase window) => Open(window, () => navigator.Show(window, null));

    /// <summary>Completes when the window hides.</summary>
    public static Task ShowAsync(this IWindowViewModelBase window)
    {
        var hidden = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        window.ShowThen(hidden.SetResult);
        return hidden.Task;
    }

    private static void Open(IWindowViewModelBase window, Action show)
    {
        try
        {
            show();
        }
        catch
        {
            window.Hide.Execute(null);
            throw;
        }
    }
}
