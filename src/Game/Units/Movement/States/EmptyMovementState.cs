namespace Arena.Game.Units.Movement.States;

/// <summary>A reaction or a skill moves the unit, or nobody does.</summary>
public sealed class EmptyMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => true;
}
