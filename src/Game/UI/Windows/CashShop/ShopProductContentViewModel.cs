namespace Arena.Game.UI.Windows.CashShop;

public sealed class ShopProductContentViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(ShopProductContentView.ContentPreview))]
    public IReactiveProperty<Sprite?> ContentPreview { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(ShopProductContentView.ProductIcon))]
    public IReactiveProperty<Sprite?> ProductIcon { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(ShopProductContentView.ProductCount))]
    public IReactiveProperty<int> ProductCount { get; } = new ReactiveProperty<int>(0);
}
