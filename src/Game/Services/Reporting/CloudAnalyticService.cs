/*
 * Passes events to the analytics backend once the cloud is up, with their values turned into text.
 * Failures are logged and go no further. Analytics shares the two static helpers for its own
 * reports.
 */
using Arena.Game.Services.Remote;

namespace Arena.Game.Services.Reporting;

/// <summary>The only way to the analytics service. Sends nothing before the cloud is up, and never throws.</summary>
public interface ICloudAnalyticService
{
    bool IsInitialized { get; }

    void SendEvent(string eventId, Dictionary<string, object?>? args);
}

public sealed class CloudAnalyticService(ICloudAppService cloudAppService, IAnalyticsBackend backend, ILogger logger)
    : ICloudAnalyticService
{
    /// <summary>
    /// Asked anew each time, so sending starts as soon as the cloud is ready.
    /// </summary>
    public bool IsInitialized => cloudAppService.IsInitialized;

    public void SendEvent(string eventId, Dictionary<string, object?>? args)
    {
        // Events that come too early are dropped, not queued.
        if (!IsInitialized) return;
        try
        {
            backend.LogEvent(eventId, ToTexts(args ?? []));
        }
        catch (Exception error)
        {
            LogSendError(logger, error);
        }
    }

    /// <summary>
    /// Makes a new dictionary and leaves the given one as it is. Null becomes "".
    /// </summary>
    internal static Dictionary<string, string> ToTexts(Dictionary<string, object?> args) =>
        args.ToDictionary(entry => entry.Key, entry => entry.Value?.ToString() ?? "");

    internal static void LogSendError(ILogger logger, Exception error)
    {
        logger.Warning("An analytics event could not be sent completely.");
        logger.Warning(error.Message);
    }
}
