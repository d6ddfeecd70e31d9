using Arena.Engine.Composition;
using Arena.Game.Foundation.Routines;
using Arena.Game.Foundation.Settings;

namespace Arena.Game.App;

public sealed class GameStatesFactory(Container container) : IGameStatesFactory
{
    public TState GetState<TState>() where TState : class => container.Create<TState>();
}
