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
