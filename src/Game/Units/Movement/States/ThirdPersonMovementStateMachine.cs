namespace Arena.Game.Units.Movement.States;

/// <summary>
/// Moves a unit in the first available state, chosen anew in each frame. There are no explicit transitions.
/// </summary>
public sealed class ThirdPersonMovementStateMachine(IUnit unit) : IMovementStateMachine
{
    // By priority. The last is always available.
    private readonly IMovementState[] _states =
    [
        new StartFallMovementState(unit),
        new NonGravityMovementState(unit),
        new GroundedFreeMovementState(unit),
        new StartLandingMovementState(unit),
        new EmptyMovementState(unit),
    ];

    public IMovementState? CurrentState { get; private set; }

    /// <summary>In the frame of a switch the unit is not moved.</summary>
    public void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        var state = FindAvailable();
        if (state == CurrentState)
        {
            state.Move(moveDirection, lookDirection, speed);
            return;
        }

        CurrentState?.Exit();
        CurrentState = state;
        state.Enter();
    }

    private IMovementState FindAvailable()
    {
        var index = 0;
        while (!_states[index].IsAvailable) index++;
        return _states[index];
    }
}
