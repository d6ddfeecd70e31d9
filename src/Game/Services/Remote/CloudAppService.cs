/*
 * Brings up the cloud application and tells analytics when the game was first launched. Initialize
 * checks the dependencies, and only when they are available reads or creates the launch date.
 * Errors end in the log, so callers have to look at IsInitialized for the outcome.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Services.Remote;

public sealed class CloudAppService(ICloudCore core, IAnalyticsBackend analytics, IPreferenceStore preferences, World world)
    : ICloudAppService
{
    private const string FirstLaunchKey = "AppFirstLaunch";

    /// <summary>
    /// Starts as unavailable, so IsInitialized stays false until the check has succeeded, and also
    /// when the check throws.
    /// </summary>
    private DependencyStatus _status = DependencyStatus.UnavailableOther;

    public bool IsInitialized => _status == DependencyStatus.Available;

    public async Task Initialize()
    {
        try
        {
            world.Logger.Info("Initializing the cloud application.");
            core.LogLevel = LogLevel.Debug;
            _status = await core.CheckAndFixDependencies();
            if (!IsInitialized)
            {
                world.Logger.Error($"Could not resolve the dependencies of the cloud application: {_status}");
                return;
            }

            var firstLaunch = new DateTimeOffset(GetOrSetAppFirstLaunch().ToUniversalTime());
            analytics.SetUserProperty("custom_first_open_time", $"{firstLaunch.ToUnixTimeSeconds()}");
        }
        catch (Exception error)
        {
            world.Logger.Error($"The cloud application could not be initialized. Error message: {error.Message}");
        }
    }

    private DateTime GetOrSetAppFirstLaunch()
    {
        var firstLaunch = new DateTimeStorageData(preferences, FirstLaunchKey);
        firstLaunch.ForgetIfUnreadable();
        // DateTime.MinValue counts as no stored date. The present time is saved then, and later
        // starts return that same moment.
        if (firstLaunch.Value == DateTime.MinValue) firstLaunch.Value = world.Clock.UtcNow;
        return firstLaunch.Value;
    }
}
