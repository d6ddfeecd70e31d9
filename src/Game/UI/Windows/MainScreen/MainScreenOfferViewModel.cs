/*
 * Carries the offer card's visibility and countdown text from MainScreenViewMediator to
 * MainScreenOfferView, and the click back. The card starts hidden.
 */
namespace Arena.Game.UI.Windows.MainScreen;

public sealed class MainScreenOfferViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(MainScreenOfferView.IsActive))]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(MainScreenOfferView.Timer))]
    public IReactiveProperty<string> TimeLeft { get; } = new ReactiveProperty<string>("");

    public IActionCommand ClickToOffer { get; } = new ActionCommand();
}
