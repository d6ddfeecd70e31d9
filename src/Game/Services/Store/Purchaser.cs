namespace Arena.Game.Services.Store;

/// <summary>
/// Prices and buys the products of the store. What the player buys is granted by the window that hears
/// <see cref="ProductPurchased"/>; what the store replays is restored here.
/// </summary>
public sealed class Purchaser(
    IStore store, IOfferService offerService, IInAppPurchaseConfiguration inAppPurchaseConfiguration, IAnalytics analytics, ILogger logger)
    : IStoreListener
{
    // Kept after a failure, because the buyer keeps listening: restoring the product as well would grant it twice.
    private readonly HashSet<string> _requestedProducts = [];
    private IStoreController? _controller;

    public event Action? Initialized;
    public event Action<InAppProductId>? ProductPurchased;

    public bool IsInitialized => _controller is not null;

    /// <summary>To be called once the saved game exists.</summary>
    public void Initialize()
    {
        if (IsInitialized) return;
        var purchases = inAppPurchaseConfiguration.GetAllPurchases();
        store.Initialize(this, [.. purchases.Select(purchase => new ProductDefinition(purchase.ProductId!, purchase.Type))]);
    }

    public string GetLocalizedPrice(InAppProductId productId, double defaultPriceUSD) =>
        FindPrice(productId)?.Text ?? $"${defaultPriceUSD:0.00}";

    public decimal GetPrice(InAppProductId productId, decimal defaultPriceUSD) => FindPrice(productId)?.Amount ?? defaultPriceUSD;

    /// <summary>Returns false if no purchase was started.</summary>
    public bool BuyProduct(InAppProductId productId)
    {
        if (_controller is null)
        {
            logger.Debug("BuyProductID FAIL. Not initialized.");
            return false;
        }

        if (_controller.FindProduct(productId!) is not { IsAvailableToPurchase: true } product)
        {
            logger.Debug("BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase");
            return false;
        }

        _requestedProducts.Add(product.Id);
        logger.Debug($"Purchasing product asynchronously: '{product.Id}'");
        _controller.InitiatePurchase(product);
        return true;
    }

    /// <summary>Has nothing to do: the store replays what the player owns by itself, when it is initialized.</summary>
    public void RestorePurchases()
    {
    }

    void IStoreListener.OnInitialized(IStoreController controller)
    {
        _controller = controller;
        Initialized?.Invoke();
    }

    void IStoreListener.OnInitializeFailed(InitializationFailureReason reason) =>
        logger.Debug($"OnInitializeFailed InitializationFailureReason:{reason}");

    void IStoreListener.ProcessPurchase(StoreProduct product)
    {
        var productId = new InAppProductId(product.Id);
        if (_requestedProducts.Remove(product.Id)) Report(() => analytics.SendInAppEvent(product));
        else if (offerService.CanRestoreContent(productId)) offerService.RestoreContent(productId);
        Report(() => analytics.InAppPurchase(productId, (float)(product.Price?.Amount ?? 0)));
        ProductPurchased?.Invoke(productId);
    }

    void IStoreListener.OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason)
    {
        logger.Debug($"OnPurchaseFailed: FAIL. Product: '{product.StoreSpecificId}', PurchaseFailureReason: {reason}");
        analytics.PurchaseFailed(product.Id, reason);
    }

    /// <summary>The player has paid, so a failed report must not prevent the grant.</summary>
    private void Report(Action report)
    {
        try
        {
            report();
        }
        catch (Exception error)
        {
            logger.Error("Reporting a purchase", error);
        }
    }

    private StorePrice? FindPrice(InAppProductId productId)
    {
        try
        {
            return _controller?.FindProduct(productId!)?.Price;
        }
        catch (Exception error)
        {
            logger.Debug($"The store has no price for '{productId}': {error.Message}");
            return null;
        }
    }
}
