namespace Arena.Game.App;

public sealed class GameStateMachine(
    IGameStatesFactory factory, ICoroutineRunner coroutineRunner, IConfigProviderService configProviderService)
{
    public ICoroutineRunner CoroutineRunner => coroutineRunner;
    public IConfigProviderService Configs => configProviderService;
    public IExitableState? ActiveState { get; private set; }

    /// <summary>A state may enter another one while it is being entered.</summary>
    public void Enter<TState>() where TState : class, IState, IExitableState => ChangeState<TState>().Enter();

    public void Enter<TState, TPayload>(TPayload payload) where TState : class, IPayloadState<TPayload>, IExitableState =>
        ChangeState<TState>().Enter(payload);

    public TState GetState<TState>() where TState : class => factory.GetState<TState>();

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
