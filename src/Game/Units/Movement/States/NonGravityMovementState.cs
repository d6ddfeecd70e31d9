namespace Arena.Game.Units.Movement.States;

/// <summary>Whoever took the gravity away moves the unit.</summary>
public sealed class NonGravityMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => !Gravity && !HasActiveReactions && !HasActiveSkills;
}
