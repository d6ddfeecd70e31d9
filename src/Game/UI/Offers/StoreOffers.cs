using System.Globalization;
using Arena.Game.Lobby;
using Arena.Game.Services.Store;

namespace Arena.Game.UI.Offers;

/// <summary>An offer as the store sells it. The discount counts percent, and the full price is the one before it.</summary>
public sealed record PricedOffer(OfferId Id, InAppProductId ProductId, string Price, string FullPrice, int Discount);

/// <summary>Prices offers, and takes them from the press on a buy button to the grant and to the cash counter.</summary>
public sealed class StoreOffers : IDisposable
{
    private readonly Purchaser _purchaser;
    private readonly IOfferService _offerService;
    private readonly IOfferConfiguration _offerConfiguration;
    private readonly IInAppPurchaseConfiguration _purchaseConfiguration;
    private readonly IPremiumSubscriptionConfiguration _subscriptionConfiguration;
    private readonly IInventoryDecorator _shownInventory;

    // A store may finish a purchase long after its window has gone, even after it has reported a failure.
    private readonly Dictionary<InAppProductId, (OfferId Offer, Action OnGranted, bool CashFlies)> _awaited = [];

    public StoreOffers(
        Purchaser purchaser, IOfferService offerService, IOfferConfiguration offerConfiguration,
        IInAppPurchaseConfiguration purchaseConfiguration, IPremiumSubscriptionConfiguration subscriptionConfiguration,
        IInventoryDecorator shownInventory)
    {
        _purchaser = purchaser;
        _offerService = offerService;
        _offerConfiguration = offerConfiguration;
        _purchaseConfiguration = purchaseConfiguration;
        _subscriptionConfiguration = subscriptionConfiguration;
        _shownInventory = shownInventory;
        purchaser.ProductPurchased += Receive;
    }

    /// <summary>Null when the offer is not paid in the store.</summary>
    public PricedOffer? Find(OfferId offerId)
    {
        if (_offerConfiguration.GetPrice(offerId) is not InAppPurchasePrice storePrice) return null;
        var purchase = _purchaseConfiguration.GetPurchase(storePrice.PurchaseId);
        var price = _purchaser.GetLocalizedPrice(purchase.ProductId, purchase.PriceUSD);
        return new(offerId, purchase.ProductId, price, FullPriceOf(purchase, price), (int)MathF.Round((float)(purchase.Discount * 100)));
    }

    /// <summary>Null while no offer sells the subscription.</summary>
    public PricedOffer? FindSubscription() =>
        _subscriptionConfiguration.PurchaseId is { } purchaseId
        && _offerConfiguration.FindByInAppProductId(_purchaseConfiguration.GetProductId(purchaseId)) is { } offerId
            ? Find(offerId)
            : null;

    /// <summary>The first cash that the offer holds, or null.</summary>
    public Cash? CashOf(OfferId offerId) =>
        ContentOf<ResourceContent>(offerId).Select(content => content.Resource).OfType<Cash>().FirstOrDefault();

    public IEnumerable<T> ContentOf<T>(OfferId offerId) where T : IContent =>
        _offerService.GetContent(offerId).Select(item => item.Content).OfType<T>();

    /// <summary>Grants the offer once, when the store reports its product, and then calls <paramref name="onGranted"/>.</summary>
    /// <param name="cashFlies">The caller lets the offer's cash fly to the counter, which otherwise shows it at once.</param>
    public void Buy(PricedOffer offer, Action onGranted, bool cashFlies = false)
    {
        // Awaited first, because a store may answer inside the call.
        var wasAwaited = _awaited.ContainsKey(offer.ProductId);
        _awaited[offer.ProductId] = (offer.Id, onGranted, cashFlies);

        // A product that the store was not asked for can only be replayed, and the purchaser restores that itself.
        if (!_purchaser.BuyProduct(offer.ProductId) && !wasAwaited) _awaited.Remove(offer.ProductId);
    }

    public void Dispose() => _purchaser.ProductPurchased -= Receive;

    private void Receive(InAppProductId productId)
    {
        if (_awaited.Remove(productId, out var awaited))
        {
            _offerService.Buy(awaited.Offer);
            awaited.OnGranted();
        }

        // What nobody awaits was replayed, and the purchaser has restored it.
        if (!awaited.CashFlies) _shownInventory.Reset();
    }

    /// <summary>Keeps the store's way of writing a price, and only exchanges the number in it.</summary>
    private string FullPriceOf(InAppPurchase purchase, string price)
    {
        if (purchase.Discount >= 1) return "";
        var amount = _purchaser.GetPrice(purchase.ProductId, (decimal)purchase.PriceUSD);
        return price.Replace(amount.ToString(CultureInfo.InvariantCulture), $"{amount / (1 - (decimal)purchase.Discount):0.##}");
    }
}
