namespace Arena.Game.Services.Store;

/// <summary>The outside store. It calls its listener on the main thread, in a later frame.</summary>
public interface IStore
{
    /// <summary>Afterwards the store replays what the player owns from before.</summary>
    void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> catalogue);
}

/// <summary>A store that is initialized.</summary>
public interface IStoreController
{
    StoreProduct? FindProduct(string id);
    void InitiatePurchase(StoreProduct product);
}

public interface IStoreListener
{
    void OnInitializeFailed(InitializationFailureReason reason);

    /// <summary>When this returns, the purchase is complete and a consumable is consumed.</summary>
    void ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, PurchaseFailureReason reason);
    void OnInitialized(IStoreController controller);
}

public enum InitializationFailureReason
{
    PurchasingUnavailable,
    NoProductsAvailable,
}

public enum PurchaseFailureReason
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    UserCancelled,
    PaymentDeclined,
}

public sealed record ProductDefinition(string Id, InAppPurchaseType Type);

/// <summary>In the store's currency.</summary>
public sealed record StorePrice(decimal Amount, string IsoCurrencyCode, string? Text);

/// <summary>Transaction and receipt are empty until it is bought.</summary>
public sealed record StoreProduct(string Id, string StoreSpecificId, InAppPurchaseType Type, StorePrice? Price)
{
    public bool IsAvailableToPurchase { get; init; } = true;
    public string TransactionId { get; init; } = "";
    public string Receipt { get; init; } = "";
}
