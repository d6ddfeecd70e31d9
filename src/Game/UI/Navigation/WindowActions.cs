/*
 * Show runs TryShow, which enables the window's mediator; any other value runs Hide.
 */
namespace Arena.Game.UI.Navigation;

internal static class WindowActions
{
    public static void Execute(this IWindowViewModelBase window, WindowActionType action) =>
        (action == WindowActionType.Show ? window.TryShow : window.Hide).Execute(null);
}
