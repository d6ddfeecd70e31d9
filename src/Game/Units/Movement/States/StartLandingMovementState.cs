namespace Arena.Game.Units.Movement.States;

/// <summary>Whoever took the gravity away moves the unit.</summary>
public sealed class NonGravityMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => !Gravity && !HasActiveReactions && !HasActiveSkills;
}

/// <summary>Back on the ground, yet not on its feet.</summary>
public sealed class StartLandingMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => !HasActiveReactions && !HasActiveSkills && !Unit.IsDyingOrDead();

    public override void Enter() => Unit.CombatManager.StartReactions(new GravityLandReactionData());
}

/// <summary>A reaction or a skill moves the unit, or nobody does.</summary>
public sealed class EmptyMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => true;
}
