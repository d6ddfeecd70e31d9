namespace Arena.Game.App.States;

/// <summary>Uncovers the screen and leads nowhere: for trying single things in the test scene.</summary>
public sealed class TestState(GameStateMachine stateMachine, IWindowProvider windows) : AbstractGameState(stateMachine), IState
{
    public void Enter()
    {
        windows.GetPopup<LoadingPopupViewModel>(asSingle: true).Hide.Execute(null);
        windows.GetPopup<FadePopupViewModel>(asSingle: true).Hide.Execute(null);
    }
}
