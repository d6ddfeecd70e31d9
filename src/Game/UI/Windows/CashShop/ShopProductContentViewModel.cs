namespace Arena.Game.UI.Windows.CashShop;

public sealed class ShopProductContentViewModel : ComponentViewModelBase
{
    [DataBinding("ContentPreview")]
    public IReactiveProperty<Sprite?> ContentPreview { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding("ProductIcon")]
    public IReactiveProperty<Sprite?> ProductIcon { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding("ProductCount")]
    public IReactiveProperty<int> ProductCount { get; } = new ReactiveProperty<int>(0);
}
