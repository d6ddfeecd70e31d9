namespace Arena.Game.UI.Windows.CashShop;

public sealed class ShopProductViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(ShopProductView.Cost))]
    public IReactiveProperty<string> Cost { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(ShopProductView.OfferId))]
    public IReactiveProperty<string> OfferId { get; } = new ReactiveProperty<string>("");

    public ShopProductContentViewModel Content { get; } = new();

    /// <summary>Carries the offer id.</summary>
    public INotifyCommand<string> TryBuy { get; } = new NotifyCommand<string>();
}
