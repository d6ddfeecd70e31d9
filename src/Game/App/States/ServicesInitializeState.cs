using Arena.Game.Progress;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Remote;

namespace Arena.Game.App.States;

/// <summary>Starts the outside services. Nothing may read the game configuration before the remote one has been fetched here.</summary>
public sealed class ServicesInitializeState(
    GameStateMachine stateMachine, ICloudAppService cloudApp, IRemoteDataService remoteData, IAdsService ads,
    IGameConfigVersionProvider configVersion, IAttributionEventsConfiguration attributionEvents, IAttributionService attribution,
    IAnalytics analytics, World world) : AbstractGameState(stateMachine), IState
{
    private const int FramesPerSecond = 60;

    public void Enter() => world.Tasks.Run(nameof(ServicesInitializeState), async () =>
    {
        world.Routines.AreLerpsPaused = false;
        world.Loop.KeepsScreenAwake = true;
        world.Loop.TargetFrameRate = FramesPerSecond;
        await Try("Starting the cloud app", cloudApp.Initialize);
        await Try("Loading the remote configuration", async () => analytics.RemoteConfigFetchCompleted(await remoteData.LoadData()));
        await Try("Starting the advertisements", StartAds);
        if (IsActive) StateMachine.Enter<GDPRState>();
    });

    /// <summary>The game is playable without any of these services.</summary>
    private async Task Try(string step, Func<Task> run)
    {
        try
        {
            await run();
        }
        catch (Exception error)
        {
            world.Report(step, error);
        }
    }

    private Task StartAds()
    {
        ads.Initialize(_ => world.Try("Starting the attribution", StartAttribution));
        return Task.CompletedTask;
    }

    private void StartAttribution()
    {
        attribution.Start(new AttributionConfig(attributionEvents.AppToken));
        attribution.AddSessionCallbackParameter("TestGroup", configVersion.GetVersion());
        analytics.ControlGroupEvent();
    }
}
