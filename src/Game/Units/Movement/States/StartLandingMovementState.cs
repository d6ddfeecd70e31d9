namespace Arena.Game.Units.Movement.States;

/// <summary>Back on the ground, yet not on its feet.</summary>
public sealed class StartLandingMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => !HasActiveReactions && !HasActiveSkills && !Unit.IsDyingOrDead();

    public override void Enter() => Unit.CombatManager.StartReactions(new GravityLandReactionData());
}
