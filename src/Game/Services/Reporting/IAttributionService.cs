/*
 * Describes the attribution service and the data handed to it. Analytics sends plain events and
 * one-time purchases as AttributionEventData, and subscriptions as StoreSubscription with the
 * fields taken from their receipt.
 */
namespace Arena.Game.Services.Reporting;

/// <summary>The outside service that tells which campaigns bring players and revenue.</summary>
public interface IAttributionService
{
    void Start(AttributionConfig config);

    /// <summary>Goes with every later event.</summary>
    void AddSessionCallbackParameter(string name, string value);

    void TrackEvent(AttributionEventData attributionEvent);
    void TrackSubscription(StoreSubscription subscription);
    void TrackAdRevenue(AdRevenue revenue);
}

/// <summary>
/// With nothing but a token, the configuration means production, errors only in the log and
/// deferred deep links launched, with no buffering and no sending in the background.
/// </summary>
public sealed record AttributionConfig(string AppToken)
{
    public bool IsProduction { get; init; } = true;
    public LogLevel LogLevel { get; init; } = LogLevel.Error;
    public bool SendsInBackground { get; init; }
    public bool BuffersEvents { get; init; }
    public bool LaunchesDeferredDeepLinks { get; init; } = true;
}

public sealed record AttributionEventData(string Token)
{
    /// <summary>
    /// Empty by default, so an event without parameters can be read without a null check.
    /// </summary>
    public IReadOnlyDictionary<string, string> CallbackParameters { get; init; } = new Dictionary<string, string>();
    /// <summary>
    /// Analytics sets revenue, currency and transaction together, for purchases that are not
    /// subscriptions; in its other events they stay null.
    /// </summary>
    public double? Revenue { get; init; }
    public string? Currency { get; init; }
    public string? TransactionId { get; init; }
}

/// <summary>The price counts millionths of the currency.</summary>
public sealed record StoreSubscription(
    string Price, string Currency, string ProductId, string OrderId, string Signature, string PurchaseToken, string PurchaseTime);

public sealed record AdRevenue(string Source, double Revenue, string Currency, string Network, string AdUnitId, string Placement);
