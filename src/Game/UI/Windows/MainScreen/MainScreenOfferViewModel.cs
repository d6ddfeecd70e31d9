namespace Arena.Game.UI.Windows.MainScreen;

public sealed class MainScreenOfferViewModel : ComponentViewModelBase
{
    [DataBinding("IsActive")]
    public IReactiveProperty<bool> IsActive { get; } = new ReactiveProperty<bool>(false);

    [DataBinding("Timer")]
    public IReactiveProperty<string> TimeLeft { get; } = new ReactiveProperty<string>("");

    public IActionCommand ClickToOffer { get; } = new ActionCommand();
}
