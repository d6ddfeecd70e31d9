using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.CashShop;

public sealed class CashShopPopupView : PopupViewBase<CashShopPopupViewModel>
{
    public required Transform ListParent { get; init; }
    public required Button BackButton { get; init; }

    private ItemViews<ShopProductViewModel> Rows => field ??= new(ComponentFactory, ListParent);

    public void AddProduct(ShopProductViewModel product)
    {
        if (FindRow(product) is null) Rows.Add(product);
    }

    public void RemoveProduct(ShopProductViewModel product) => Rows.Remove(FindRow(product));

    protected override void OnBind()
    {
        OnClick(BackButton, Model.Back);
        Model.CashSpawnAnchor.Value = Transform;
        foreach (var product in Model.Products) AddProduct(product);
    }

    private ShopProductViewModel? FindRow(ShopProductViewModel product) => Rows.Find(row => row.OfferId.Value == product.OfferId.Value);
}
