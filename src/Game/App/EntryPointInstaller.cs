using Arena.Common.Metagame.Services;
using Arena.Engine.Composition;
using Arena.Engine.Signals;
using Arena.Game.Combat;
using Arena.Game.Foundation;
using Arena.Game.Levels;
using Arena.Game.Progress;
using Arena.Game.Services.Remote;
using Arena.Game.Skills;
using Arena.Game.UI;
using Arena.Game.Units;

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
