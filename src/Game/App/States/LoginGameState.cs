using Arena.Game.Login;

namespace Arena.Game.App.States;

/// <summary>Waits for the popups that greet the player, once in a run.</summary>
public sealed class LoginGameState(
    ITriggerableActionsQueueController actions, GameStateMachine stateMachine, StartOptions options, World world)
    : AbstractGameState(stateMachine), IState
{
    public void Enter() => world.Tasks.Run(nameof(LoginGameState), async () =>
    {
        if (!options.StartsInBattle) await actions.Trigger(TriggerableActionTriggerType.Login);
        if (IsActive) StateMachine.Enter<BuildGameState>();
    });
}
