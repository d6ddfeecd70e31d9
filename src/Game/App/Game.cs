using Arena.Game.App.States;

namespace Arena.Game.App;

/// <summary>Starts the game's flow as soon as everything is wired.</summary>
public sealed class Game(GameStateMachine stateMachine) : IInitializable
{
    public GameStateMachine StateMachine => stateMachine;

    public void Initialize() => Launch();

    /// <summary>Exits the active state, if any, and starts the flow from its first state.</summary>
    public void Launch() => stateMachine.Enter<BootstrapState>();
}
