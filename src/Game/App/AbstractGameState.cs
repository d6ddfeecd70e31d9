namespace Arena.Game.App;

/// <summary>A step of the game's flow. Each object serves one entry.</summary>
public abstract class AbstractGameState(GameStateMachine stateMachine) : IExitableState
{
    protected GameStateMachine StateMachine => stateMachine;

    /// <summary>False for a callback that arrives after the state was left.</summary>
    protected bool IsActive => stateMachine.ActiveState == this;

    /// <summary>Disposed on exit.</summary>
    protected List<IDisposable> WhileActive { get; } = [];

    public virtual void Exit() => WhileActive.DisposeAll();
}
