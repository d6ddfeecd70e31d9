namespace Arena.Game.App;

public sealed class GameStateMachine(
    IGameStatesFactory factory, ICoroutineRunner coroutineRunner, IConfigProviderService configProviderService, World world)
{
    public ICoroutineRunner CoroutineRunner => coroutineRunner;
    public IConfigProviderService Configs => configProviderService;
    public IExitableState? ActiveState { get; private set; }

    /// <summary>A state may enter another one while it is being entered.</summary>
    public void Enter<TState>() where TState : class, IState, IExitableState => Switch<TState>(state => state.Enter());

    public void Enter<TState, TPayload>(TPayload payload) where TState : class, IPayloadState<TPayload>, IExitableState =>
        Switch<TState>(state => state.Enter(payload));

    public TState GetState<TState>() where TState : class => factory.GetState<TState>();

    /// <summary>
    /// The state before has been left by then, so a player whose next one can't be entered could only wait for ever: the program ends
    /// with the error instead.
    /// </summary>
    private void Switch<TState>(Action<TState> enter) where TState : class, IExitableState
    {
        TState? state = null;
        try
        {
            state = ChangeState<TState>();
            enter(state);
        }
        catch when (state is null || state == ActiveState)
        {
            world.Loop.Abort();
            throw;
        }
    }

    private TState ChangeState<TState>() where TState : class, IExitableState
    {
        ActiveState?.Exit();
        var state = GetState<TState>();
        ActiveState = state;
        return state;
    }
}

public interface IGameStatesFactory
{
    /// <summary>A new one each time, with everything that it asks for.</summary>
    TState GetState<TState>() where TState : class;
}
