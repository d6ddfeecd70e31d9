namespace Arena.Game.Units.Movement.States;

public interface IMovementStateMachine
{
    /// <summary>Null before the first move.</summary>
    IMovementState? CurrentState { get; }

    void Move(Vector2 moveDirection, Vector2 lookDirection, float speed);
}
