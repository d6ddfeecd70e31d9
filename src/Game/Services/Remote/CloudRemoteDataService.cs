/*
 * Fetches the remote values, activates them and reports the outcome as a result. LoadData runs
 * TryFetch, which swallows exceptions, and then FetchComplete, which judges the fetch by the
 * service's own record. The cloud application has to be initialized beforehand, otherwise the load
 * ends at once as a failure.
 */
namespace Arena.Game.Services.Remote;

public sealed class CloudRemoteDataService(ICloudAppService cloudAppService, IRemoteConfig remoteConfig, World world) : IRemoteDataService
{
    private static readonly TimeSpan CacheExpiration = TimeSpan.FromHours(12);

    public bool IsInitialized => cloudAppService.IsInitialized;
    public bool IsLoadingFinished { get; private set; }

    public async Task<DataLoadResult> LoadData()
    {
        if (!IsInitialized)
        {
            // Set on this path as well, because the flag means that the load has ended, and code
            // waiting for it would otherwise wait on.
            IsLoadingFinished = true;
            world.Logger.Info("Can't load remote data, service not initialized");
            return new(IsSuccess: false, "ServiceNotInitialized");
        }

        // The duration covers the fetch and the activation; the early failure above leaves it at
        // zero.
        var start = world.Clock.UtcNow;
        var failure = await FetchDataAsync();
        IsLoadingFinished = true;
        return new(failure is null, failure, world.Clock.UtcNow - start);
    }

    /// <summary>Returns why it failed, or null.</summary>
    private async Task<string?> FetchDataAsync()
    {
        try
        {
            world.Logger.Info($"Fetching data from {remoteConfig.DisplayName}...");
            await TryFetch();
            return await FetchComplete(remoteConfig.Info);
        }
        catch (Exception error)
        {
            // Reached when something outside TryFetch throws, such as the activation, and the
            // result is then "RequestError".
            LogError($"The fetched values can't be used. {error.Message}");
            return $"Request{FetchFailureReason.Error}";
        }
    }

    /// <summary>Never throws: why a fetch failed stands in the service's own record.</summary>
    private async Task TryFetch()
    {
        try
        {
            // A failure here is only logged. The load goes on to read the service's record, which
            // supplies the reason that is returned.
            await remoteConfig.Fetch(CacheExpiration);
        }
        catch (OperationCanceledException)
        {
            LogError("Fetch canceled.");
        }
        catch (Exception error)
        {
            LogError($"Fetch encountered an error. {error.Message}");
        }
    }

    private async Task<string?> FetchComplete(FetchInfo info)
    {
        // The record must be read after the fetch has ended, as it describes the latest one.
        if (info.Status == LastFetchStatus.Success)
        {
            // The game configuration is read once, right after the load: the values have to be active by then.
            await remoteConfig.Activate();
            world.Logger.Info($"Remote data loaded and ready (last fetch time {info.FetchTime}).");
            return null;
        }

        if (info.Status == LastFetchStatus.Pending)
        {
            LogError("Latest Fetch call still pending.");
            return nameof(LastFetchStatus.Pending);
        }

        if (info.FailureReason == FetchFailureReason.Throttled) LogError($"Fetch throttled until {info.ThrottledEndTime}");
        else if (info.FailureReason == FetchFailureReason.Error) LogError("Fetch failed for unknown reason");
        // Joins the prefix and the enum name, so a throttled fetch gives "RequestThrottled",
        // whereas a pending one gives plain "Pending" above.
        return $"Request{info.FailureReason}";
    }

    private void LogError(string message) => world.Logger.Error($"{nameof(CloudRemoteDataService)} loading data ERROR: {message}");
}
