/*
 * Shows or hides a popup beside a transition, directly on its view model, so the navigator's
 * history doesn't record it.
 */
namespace Arena.Game.UI.Navigation;

public sealed class PopupTransitionAction<T>(WindowActionType action) : ITransitionAction where T : class, IPopupViewModelBase
{
    public WindowActionType Action => action;

    public void Execute(IWindowProvider windowProvider) => windowProvider.GetPopup<T>(asSingle: true).Execute(action);
}
