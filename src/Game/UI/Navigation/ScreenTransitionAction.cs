/*
 * Looks its screen up when the transition runs, not when the table is built, then shows or hides
 * it.
 */
namespace Arena.Game.UI.Navigation;

public sealed class ScreenTransitionAction<T>(WindowActionType action) : ITransitionAction where T : class, IScreenViewModelBase
{
    public WindowActionType Action => action;

    public void Execute(IWindowProvider windowProvider) => windowProvider.GetScreen<T>().Execute(action);
}
