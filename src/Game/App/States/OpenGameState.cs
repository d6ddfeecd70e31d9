using Arena.Game.Progress;

namespace Arena.Game.App.States;

/// <summary>Until there is a lobby, the player's saved game leads straight into a battle.</summary>
public sealed class OpenGameState(GameStateMachine stateMachine, GameOpener gameOpener, LoadingScreen loadingScreen, Container container)
    : AbstractGameState(stateMachine), IState
{
    public void Enter()
    {
        gameOpener.Open();
        foreach (var service in container.ResolveAll<INeedInitialize>()) service.Initialize();
        loadingScreen.Show();
        StateMachine.Enter<BattleState>();
    }
}
