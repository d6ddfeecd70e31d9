using Arena.Game.Units.Movement.States;

namespace Arena.Game.Units.Movement;

public sealed class ThirdPersonMovement : AbstractUniversalMovement
{
    /// <summary>For debugging.</summary>
    public string? CurrentMoveTactic => MovementStateMachine.CurrentState?.GetType().Name;

    protected override IMovementStateMachine CreateStateMachine() => new ThirdPersonMovementStateMachine(Unit);
}
