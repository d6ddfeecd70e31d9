using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Game.UI.Navigation;

public enum WindowActionType
{
    Show,
    Hide,
}

public interface ITransitionAction
{
    void Execute(IWindowProvider windowProvider);
}

public sealed class PopupTransitionAction<T>(WindowActionType action) : ITransitionAction where T : class, IPopupViewModelBase
{
    public WindowActionType Action => action;

    public void Execute(IWindowProvider windowProvider) => windowProvider.GetPopup<T>(asSingle: true).Execute(action);
}

public sealed class ScreenTransitionAction<T>(WindowActionType action) : ITransitionAction where T : class, IScreenViewModelBase
{
    public WindowActionType Action => action;

    public void Execute(IWindowProvider windowProvider) => windowProvider.GetScreen<T>().Execute(action);
}

internal static class WindowActions
{
    public static void Execute(this IWindowViewModelBase window, WindowActionType action) =>
        (action == WindowActionType.Show ? window.TryShow : window.Hide).Execute(null);
}
