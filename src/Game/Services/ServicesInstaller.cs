using Arena.Engine.Storage;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Cheats;
using Arena.Game.Services.Local;
using Arena.Game.Services.Notifications;
using Arena.Game.Services.Remote;
using Arena.Game.Services.Review;
using Arena.Game.Services.Store;

namespace Arena.Game.Services;

/// <summary>What content hands to the services.</summary>
public sealed record ServicesContent
{
    /// <summary>With an <see cref="AdCardView"/>.</summary>
    public required Template AdCard { get; init; }

    /// <summary>With a <see cref="StoreDialogView"/>.</summary>
    public required Template StoreDialog { get; init; }

    /// <summary>With a <see cref="DebugPanelView"/>.</summary>
    public required Template DebugPanel { get; init; }

    public NotificationSettings Notifications { get; init; } = new();

    /// <summary>Switched off, the game always runs as authored.</summary>
    public bool BuildLoadRemoteData { get; init; } = true;
}

/// <summary>
/// Remote configuration, analytics, advertisements, store, notifications, review and cheats. Files are kept in memory and the debug
/// panel stays shut, unless the program binds an <see cref="IDataFolder"/> and <see cref="DebugOptions"/> of its own afterwards.
/// </summary>
public sealed class ServicesInstaller(ServicesContent content) : IInstaller
{
    public void Install(Container container)
    {
        container.Instance(content);
        InstallLocalBackends(container);
        InstallReporting(container);
        container.Single<CloudAppService>().As<ICloudAppService>();
        if (content.BuildLoadRemoteData) container.Single<CloudRemoteDataService>().As<IRemoteDataService>();
        else container.Single<MockRemoteDataService>().As<IRemoteDataService>();
        container.Single<MediationAdsProvider>().As<IAdsProvider>();
        container.Single<AdsService>().As<IAdsService>();
        container.Single<RewardedAdProcessingUiWrapper>();
        container.Single<Purchaser>();
        container.Instance(content.Notifications);
        container.Single<NotificationManager>().As<INeedInitialize>();
        container.Single<PlatformReviewService>().As<IReviewService>();
        container.Single<DailyVisit>();
        InstallDebugging(container);
    }

    /// <summary>A publisher binds real services in place of these.</summary>
    private static void InstallLocalBackends(Container container)
    {
        container.Instance<IDataFolder>(new MemoryFolder());
        container.Single<LocalFaults>().AsInterfaces();
        container.Single<Overlays>();
        container.Single<EventLog>();
        container.Single<LocalCloudCore>().AsInterfaces();
        container.Single<LocalRemoteConfig>().AsInterfaces();
        container.Single<LocalAnalytics>().AsInterfaces();
        container.Single<LocalAttribution>().AsInterfaces();
        container.Single<LocalAdMediation>().AsInterfaces();
        container.Single<LocalStore>().AsInterfaces();
        container.Single<DesktopNotificationProvider>().AsInterfaces();
        container.Single<LocalReviewFlow>().AsInterfaces();
    }

    private static void InstallReporting(Container container)
    {
        container.Single<SessionCounter>();
        container.Single<FrameRateMonitor>().AsInterfaces();
        container.Single<PerformanceTrackingMonitor>().AsInterfaces();
        container.Single<ArenaAnalyticProvider>().AsInterfaces();
        container.Single<CloudAnalyticService>().AsInterfaces();
        container.Single<Analytics>().AsInterfaces();
    }

    private static void InstallDebugging(Container container)
    {
        container.Instance(new DebugOptions());
        container.Transient<CheatService>().AsInterfaces();
        container.Single<DebugPanel>().AsInterfaces();
        container.Single<DebugPanelVisibilityMonitor>().AsInterfaces();
    }
}
