namespace Arena.Game.Units.Movement.States;

/// <summary>How a unit gets about in one kind of situation. It never ends by itself.</summary>
public interface IMovementState
{
    bool IsAvailable { get; }
    void Enter();

    /// <param name="moveDirection">On the ground. The longer, the faster.</param>
    /// <param name="lookDirection">On the ground.</param>
    /// <param name="speed">As it was asked for; 0 stands.</param>
    void Move(Vector2 moveDirection, Vector2 lookDirection, float speed);

    void Exit();
}
