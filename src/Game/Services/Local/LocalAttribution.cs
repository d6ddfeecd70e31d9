/*
 * Writes attribution calls to the event log under one service name. Session parameters are
 * collected in memory and go out with tracked events only, not with the session, subscription or
 * revenue lines.
 */
namespace Arena.Game.Services.Local;

public sealed class LocalAttribution(EventLog log) : IAttributionService
{
    private const string Service = "attribution";

    private readonly Dictionary<string, string> _session = [];

    public void Start(AttributionConfig config) => log.Write(Service, "session", new { config.IsProduction });

    /// <summary>
    /// A repeated name replaces the earlier value. Lines already written keep the old one, since
    /// the log serialises within the call.
    /// </summary>
    public void AddSessionCallbackParameter(string name, string value) => _session[name] = value;

    public void TrackEvent(AttributionEventData data) => log.Write(
        Service, data.Token, new { data.Revenue, data.Currency, data.TransactionId, data.CallbackParameters, Session = _session });

    /// <summary>Signature and token prove a purchase, so they stay out of the file.</summary>
    public void TrackSubscription(StoreSubscription data) =>
        log.Write(Service, "subscription", new { data.Price, data.Currency, data.ProductId, data.OrderId, data.PurchaseTime });

    public void TrackAdRevenue(AdRevenue revenue) => log.Write(Service, "ad_revenue", revenue);
}
