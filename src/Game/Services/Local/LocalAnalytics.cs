/*
 * Writes analytics events to the event log under one service name. A user property becomes an
 * event as well, with the property's name as its only key.
 */
namespace Arena.Game.Services.Local;

public sealed class LocalAnalytics(EventLog log) : IAnalyticsBackend
{
    private const string Service = "analytics";

    public PurchaseEventNames PurchaseEvent { get; } = new("purchase", "price", "currency");

    public void SetUserProperty(string name, string value) => LogEvent("user_property", new Dictionary<string, string> { [name] = value });

    public void LogEvent(string name, IReadOnlyDictionary<string, string> parameters) => log.Write(Service, name, parameters);
}
