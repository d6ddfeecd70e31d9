namespace Arena.Game.App;

/// <summary>Starts the flow. To be installed last: it begins when all others are ready.</summary>
public sealed class EntryPointInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Single<LoadingScreen>();
        container.Single<BattleWindows>();
        container.Single<GameStatesFactory>().AsInterfaces();
        container.Single<GameStateMachine>();
        container.Single<Game>().AsInterfaces();
    }
}
