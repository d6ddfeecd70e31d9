/*
 * Has the container build each state, which supplies its constructor's dependencies.
 */
namespace Arena.Game.App;

public sealed class GameStatesFactory(Container container) : IGameStatesFactory
{
    public TState GetState<TState>() where TState : class => container.Create<TState>();
}
