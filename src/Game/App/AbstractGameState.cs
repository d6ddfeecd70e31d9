namespace Arena.Game.App;

public interface IState
{
    void Enter();
}

public interface IPayloadState<in TPayload>
{
    void Enter(TPayload payload);
}

public interface IExitableState
{
    /// <summary>Runs before the next state is made.</summary>
    void Exit();
}

/// <summary>A part of the game's flow, from its first moment to the next level. Each object serves one entry.</summary>
public abstract class AbstractGameState(GameStateMachine stateMachine) : IExitableState
{
    protected GameStateMachine StateMachine => stateMachine;

    public virtual void Exit()
    {
    }
}
