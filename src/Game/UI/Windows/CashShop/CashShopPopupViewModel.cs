namespace Arena.Game.UI.Windows.CashShop;

public sealed class CashShopPopupViewModel : PopupViewModelBase
{
    [CollectionBinding(nameof(CashShopPopupView.AddProduct))]
    public IReactiveCollection<ShopProductViewModel> Products { get; } = new ReactiveCollection<ShopProductViewModel>();

    /// <summary>Where bought cash starts its flight. Written by the view.</summary>
    public IReactiveProperty<Transform?> CashSpawnAnchor { get; } = new ReactiveProperty<Transform?>(null);

    public IActionCommand Back { get; } = new ActionCommand();
}
