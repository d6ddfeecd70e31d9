/*
 * Plays the part of a shop for the game: InitiatePurchase opens the dialog, Finish turns the
 * answer into a failure or a sold order, and Deliver hands that order to the listener. Initialize
 * has to succeed first, because it sets the listener, the products and the owned orders that the
 * rest works with. Two records are compared at each start: the orders in the file, and the
 * delivery counters in the saved game. An order whose counter is still 0 is delivered again.
 */
using System.Globalization;
using Arena.Engine.Storage;
using Arena.Game.Services.Store;
using Newtonsoft.Json;

namespace Arena.Game.Services.Local;

/// <summary>
/// A test store that takes no money. Non-consumables and subscriptions are kept in a file of their own, so that they outlive the
/// saved game, and are replayed once to each new game.
/// </summary>
public sealed class LocalStore(
    IInAppPurchaseConfiguration prices, IInternalStatsProvider savedCounters, IDataFolder folder, Overlays overlays, LocalFaults faults,
    World world) : IStore, IStoreController
{
    public const string FileName = "store.json";

    /// <summary>
    /// Null until Initialize has succeeded, hence the null-conditional calls; before that a result
    /// reaches nobody.
    /// </summary>
    private IStoreListener? _listener;
    private List<StoreProduct> _products = [];
    private List<Order> _owned = [];
    /// <summary>
    /// True from the moment the dialog is asked until Finish runs, so a second request in between
    /// fails as ExistingPurchasePending.
    /// </summary>
    private bool _isPurchasing;

    public void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> catalogue) => world.InNextFrame(() =>
    {
        if (!faults.IsReachable)
        {
            listener.OnInitializeFailed(InitializationFailureReason.PurchasingUnavailable);
            return;
        }

        _listener = listener;
        _products = [.. catalogue.Select(product => new StoreProduct(product.Id, product.Id, product.Type, PriceOf(product.Id)))];
        _owned = ReadOwned();
        // The products and orders are in place before this call, since the listener may look up
        // products from inside it. The replay follows it, so purchases arrive after the listener
        // has heard that the store is ready.
        listener.OnInitialized(this);
        // An order whose product has left the catalogue is passed over but stays in the list. In a
        // new game the counter reads 0, so the order is delivered and counted as 1, and the next
        // start skips it.
        foreach (var order in _owned)
            if (FindProduct(order.ProductId) is { } product && savedCounters.GetStatValue(DeliveriesOf(product)) == 0)
                Deliver(product, order);
    });

    public StoreProduct? FindProduct(string id) => _products.Find(product => product.Id == id);

    public void InitiatePurchase(StoreProduct product)
    {
        if (_isPurchasing)
        {
            world.InNextFrame(() => _listener?.OnPurchaseFailed(product, PurchaseFailureReason.ExistingPurchasePending));
            return;
        }

        _isPurchasing = true;
        overlays.StoreDialog.Ask(product, isConfirmed => world.InNextFrame(() => Finish(product, isConfirmed)));
    }

    private void Finish(StoreProduct product, bool isConfirmed)
    {
        // Cleared before the listener is called, so that it can start another purchase from its
        // own callback.
        _isPurchasing = false;
        if (!isConfirmed) _listener?.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled);
        else if (!faults.IsReachable) _listener?.OnPurchaseFailed(product, PurchaseFailureReason.PurchasingUnavailable);
        else if (faults.RefusesPurchases) _listener?.OnPurchaseFailed(product, PurchaseFailureReason.PaymentDeclined);
        else Deliver(product, Sell(product));
    }

    /// <summary>
    /// A consumable returns before the file is touched. Otherwise orders in memory win over those
    /// in the file for the same product, and the new order replaces an older one: with A in memory,
    /// A and B in the file, selling B leaves A and the new B.
    /// </summary>
    private Order Sell(StoreProduct product)
    {
        var order = new Order(product.Id, Guid.NewGuid().ToString(), new DateTimeOffset(world.Clock.UtcNow).ToUnixTimeMilliseconds());
        if (product.Type == InAppPurchaseType.Consumable) return order;

        // The file may have been busy at the start: what it holds must not be overwritten.
        _owned = [.. _owned.UnionBy(ReadOwned(), owned => owned.ProductId).Where(owned => owned.ProductId != product.Id), order];
        folder.Write(FileName, JsonConvert.SerializeObject(_owned, Formatting.Indented));
        return order;
    }

    /// <summary>
    /// The counter rises after ProcessPurchase has returned. If the listener throws, it stays at 0,
    /// and the order, which Sell has already written, is delivered again at the next start.
    /// </summary>
    private void Deliver(StoreProduct product, Order order) => world.Try($"Delivering {product.Id}", () =>
    {
        _listener?.ProcessPurchase(product with { TransactionId = order.OrderId, Receipt = ReceiptOf(order) });
        if (product.Type != InAppPurchaseType.Consumable) savedCounters.IncrementStatValue(DeliveriesOf(product));
    });

    /// <summary>Counted in the saved game, so that every new game starts at 0, however it came about.</summary>
    private static string DeliveriesOf(StoreProduct product) => $"Delivered.{product.Id}";

    /// <summary>
    /// JSON text nested in JSON text: Payload is a string that holds json as a string again, so a
    /// reader has to parse three times to reach orderId.
    /// </summary>
    private static string ReceiptOf(Order order)
    {
        var json = JsonConvert.SerializeObject(new { orderId = order.OrderId, purchaseTime = order.PurchaseTime, purchaseToken = "none" });
        return JsonConvert.SerializeObject(new { Store = "test", Payload = JsonConvert.SerializeObject(new { json, signature = "none" }) });
    }

    /// <summary>
    /// Each catalogue id needs an entry among the prices, as First throws without one. An amount of
    /// 5 becomes "$5.00" in every culture.
    /// </summary>
    private StorePrice PriceOf(string productId)
    {
        var amount = (decimal)prices.GetAllPurchases().First(purchase => purchase.ProductId.ToString() == productId).PriceUSD;
        return new(amount, "USD", string.Create(CultureInfo.InvariantCulture, $"${amount:0.00}"));
    }

    /// <summary>
    /// No text, a JSON null and null entries all come out as no orders. So does an unreadable file,
    /// which is why Sell reads it again before writing.
    /// </summary>
    private List<Order> ReadOwned()
    {
        try
        {
            return [.. (JsonConvert.DeserializeObject<List<Order?>>(folder.Read(FileName) ?? "[]") ?? []).OfType<Order>()];
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            world.Logger.Warning($"{FileName} can't be read, so the test store knows of no earlier purchase: {error.Message}");
            return [];
        }
    }

    private sealed record Order(string ProductId, string OrderId, long PurchaseTime);
}
