using Arena.Game.AfterLevel;
using Arena.Game.Login;
using Arena.Game.Progress;
using Arena.Game.Services.Cheats;

namespace Arena.Game.App;

/// <summary>Starts the flow. To be installed last: it begins when all others are ready.</summary>
public sealed class EntryPointInstaller(StartOptions options) : IInstaller
{
    public void Install(Container container)
    {
        container.Instance(options);
        container.Single<SerializerWarmUp>().AsInterfaces();
        container.Single<GameSession>();
        container.Single<GameMusic>();
        container.Single<CheatOptions>();
        container.Single<Interstitials>();
        container.Single<RateUsService>().AsInterfaces();
        container.Single<TriggerableActionsInitializer>().AsInterfaces();
        container.Single<MetaGamesFactory>().AsInterfaces();
        container.Single<ShowMetaConditions>().AsInterfaces();
        container.Single<MetaGames>().AsInterfaces();

        // Not bound with the other mediators: it shows its popup at once, and only the flow hides it again.
        container.Single<LoadingScreenViewMediator>().AsInterfaces();
        container.Single<GameStatesFactory>().AsInterfaces();
        container.Single<GameStateMachine>();
        container.Single<Game>().AsInterfaces();
    }
}
