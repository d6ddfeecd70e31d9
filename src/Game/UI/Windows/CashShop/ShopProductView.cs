using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.CashShop;

public sealed class ShopProductView : ComponentViewBase<ShopProductViewModel>
{
    public required Label CostLabel { get; init; }
    public required Button BuyButton { get; init; }
    public required ShopProductContentView ContentView { get; init; }

    public string OfferId { get; set; } = "";

    public string Cost
    {
        set => CostLabel.Text = value;
    }

    protected override void OnBind()
    {
        ContentView.Bind(Model.Content);
        OnClick(BuyButton, () => Model.TryBuy.Execute(OfferId));
    }
}
