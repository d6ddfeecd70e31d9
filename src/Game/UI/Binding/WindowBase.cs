namespace Arena.Game.UI.Binding;

public abstract class WindowBase<T> : ViewBase<T> where T : class, IWindowViewModelBase
{
    /// <summary>A window that is there already says nothing.</summary>
    public virtual void Show(Action? completeAction)
    {
        if (Object.IsActive) return;
        Object.SetActive(true);
        completeAction?.Invoke();
    }

    public virtual void Hide(Action? completeAction)
    {
        if (!Object.IsActive) return;
        Object.SetActive(false);
        completeAction?.Invoke();
    }

    /// <summary>Hides the window through its view model, so that its mediator and the game's flow hear of it once.</summary>
    protected virtual void Close()
    {
        if (Object.IsActive) Model.Hide.Execute(null);
    }
}
