using Arena.Game.App.States;

namespace Arena.Game.App;

/// <summary>Starts the game's flow as soon as everything is wired.</summary>
public sealed class Game(GameStateMachine stateMachine) : IInitializable
{
    public GameStateMachine StateMachine => stateMachine;

    public void Initialize() => Launch();

    /// <summary>From the very beginning, whatever is going on.</summary>
    public void Launch() => stateMachine.Enter<BootstrapState>();
}
