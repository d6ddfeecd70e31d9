namespace Arena.Game.UI.Offers;

/// <summary>Shows the price of an offer, sells it, and closes the popup when it is granted.</summary>
/// <param name="title">What the log calls the popup.</param>
public abstract class OfferViewMediator<TModel>(string title, StoreOffers store, IAnalytics analytics, ILogger logger)
    : WindowMediator<TModel> where TModel : OfferViewModelBase
{
    private PricedOffer? _offer;

    protected StoreOffers Store => store;
    protected virtual bool CanBuy => true;

    /// <summary>Null when there is nothing to offer now; the popup then hides at once.</summary>
    protected abstract OfferId? FindOffer();

    protected abstract void Fill(OfferId offerId);

    protected sealed override void OnInitialize()
    {
        On(ViewModel.Close, Hide);
        On(ViewModel.Buy, Buy);
    }

    protected sealed override void OnEnable()
    {
        if (FindOffer() is not { } offerId)
        {
            Hide();
            return;
        }

        Show();
        _offer = store.Find(offerId);
        if (_offer is null)
        {
            logger.Error($"Can't find in-app purchase for {title}");
            return;
        }

        analytics.Offer(_offer.ProductId, "Show");
        ViewModel.Price.Value = _offer.Price;
        ViewModel.FullPrice.Value = _offer.FullPrice;
        ViewModel.Discount.Value = _offer.Discount;
        Fill(offerId);
    }

    protected sealed override void OnDisable() => _offer = null;

    private void Buy()
    {
        if (_offer is not { } offer || !CanBuy) return;
        store.Buy(offer, onGranted: () =>
        {
            if (_offer?.Id == offer.Id) Hide();
        });
    }
}
