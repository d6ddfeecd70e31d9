namespace Arena.Game.UI.Windows.CashCounter;

public sealed class CashPopupViewModel : PopupViewModelBase
{
    [DataBinding(nameof(CashPopupView.Cash))]
    public IReactiveProperty<int> Cash { get; } = new ReactiveProperty<int>(0);

    public IActionCommand OpenCashShop { get; } = new ActionCommand();
}
