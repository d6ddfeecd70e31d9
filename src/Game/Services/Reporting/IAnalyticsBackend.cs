namespace Arena.Game.Services.Reporting;

/// <summary>The outside analytics service.</summary>
public interface IAnalyticsBackend
{
    PurchaseEventNames PurchaseEvent { get; }

    void SetUserProperty(string name, string value);
    void LogEvent(string name, IReadOnlyDictionary<string, string> parameters);
}

/// <summary>What an analytics service calls its standard purchase event, and the parameters of it.</summary>
public sealed record PurchaseEventNames(string Event, string Price, string Currency);
