namespace Arena.Game.App.States;

public sealed class BootstrapState(GameStateMachine stateMachine) : AbstractGameState(stateMachine), IState
{
    public void Enter()
    {
        if (!StateMachine.Configs.Get<GameLoadSettings>().EnableTest) StateMachine.Enter<ServicesInitializeState>();
    }
}
