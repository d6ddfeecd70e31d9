namespace Arena.Game.Units.Movement.States;

public abstract class AbstractMovementState(IUnit unit) : IMovementState
{
    public abstract bool IsAvailable { get; }

    protected IUnit Unit => unit;
    protected bool CanMove => unit.CanMove;
    protected bool IsGrounded => unit.Movement.IsOnGround;
    protected bool Gravity => unit.Body.Gravity;
    protected bool HasActiveReactions => unit.CombatManager.ReactionManager.HasActive;
    protected bool HasActiveSkills => unit.CombatManager.ActiveSkills.HasActive;

    public virtual void Enter()
    {
    }

    public virtual void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
    }

    public virtual void Exit()
    {
    }
}
