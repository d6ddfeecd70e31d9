using Arena.Game.Lobby;

namespace Arena.Game.UI.Windows.CashCounter;

public sealed class CashPopupViewMediator(IInventoryDecorator inventory) : WindowMediator<CashPopupViewModel>
{
    protected override void OnInitialize() =>
        On(ViewModel.OpenCashShop, () => PopupProvider.Show<CashShopPopupViewModel>(null, asSingle: true));

    /// <summary>Filled before it is shown, so that the counter does not run up to what the player had all along.</summary>
    protected override void OnEnable()
    {
        inventory.Cash.Subscribe(cash => ViewModel.Cash.Value = cash).AddTo(WhileShown);
        Show();
    }
}
