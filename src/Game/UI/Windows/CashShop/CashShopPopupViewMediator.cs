using Arena.Common.Metagame.Entities;
using Arena.Game.Services.Store;
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.CashShop;

/// <summary>Lists the store's products that hold cash. Bought cash flies from the closing shop to the counter.</summary>
public sealed class CashShopPopupViewMediator(
    IShopService shopService, StoreOffers store, Purchaser purchaser, IAssetDatabase assets, ResourceFlight flight, IAnalytics analytics)
    : WindowMediator<CashShopPopupViewModel>
{
    protected override void OnInitialize()
    {
        On(ViewModel.Back, Hide);
        purchaser.Initialized += FillRows;
        Lifetime.Add(new Cleanup(() => purchaser.Initialized -= FillRows));
        foreach (var product in GetCashProducts())
        {
            var row = new ShopProductViewModel();
            Fill(row, product);
            On(row.TryBuy, Buy);
            ViewModel.Products.Add(row);
        }
    }

    protected override void OnEnable()
    {
        Show();
        FillRows();
    }

    private IEnumerable<CashProduct> GetCashProducts()
    {
        foreach (var product in shopService.GetProducts())
            if (store.Find(product.OfferId) is { } offer && store.CashOf(product.OfferId) is { } cash)
                yield return new(product, offer, cash);
    }

    private CashProduct? Find(string offerId) => GetCashProducts().FirstOrDefault(product => $"{product.Offer.Id}" == offerId);

    private void FillRows()
    {
        foreach (var row in ViewModel.Products)
            if (Find(row.OfferId.Value) is { } product)
                Fill(row, product);
    }

    private void Fill(ShopProductViewModel row, CashProduct product)
    {
        row.Cost.Value = product.Offer.Price;
        row.OfferId.Value = $"{product.Offer.Id}";
        row.Content.ContentPreview.Value = assets.GetSpriteAsset(product.Pictures.ContentPreviewId).Sprite;
        row.Content.ProductIcon.Value = assets.GetSpriteAsset(product.Pictures.IconId).Sprite;
        row.Content.ProductCount.Value = product.Cash.Amount;
    }

    private void Buy(string offerId)
    {
        if (Find(offerId) is { } product) store.Buy(product.Offer, onGranted: () => Collect(product.Cash), cashFlies: true);
    }

    private void Collect(Cash cash)
    {
        analytics.CollectResource(cash, "purchase");
        Hide();
        flight.Fly(cash, ViewModel.CashSpawnAnchor.Value);
    }

    private sealed record CashProduct(ShopProduct Pictures, PricedOffer Offer, Cash Cash);
}
