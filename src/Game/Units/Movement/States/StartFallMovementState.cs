namespace Arena.Game.Units.Movement.States;

/// <summary>Stepped off an edge, or left in the air by whatever threw it there.</summary>
public sealed class StartFallMovementState(IUnit unit) : AbstractMovementState(unit)
{
    public override bool IsAvailable => !CanMove && Gravity && !IsGrounded && !HasActiveSkills && !HasActiveReactions;

    private bool IsTransparent => Unit.IsDyingOrDead() || Unit.State.Attributes.Has(UnitAttributesUtility.Spawning);

    public override void Enter()
    {
        if (!IsTransparent) UnitUtils.UseSkillLayer(Unit.Body);
        MovementUtility.RemoveMovingAttribute(Unit.State);
        Unit.Animator.SetAnimatorFloat(AnimatorUtility.MovementSpeed, 0);
        Unit.Animator.SetAnimatorBool(AnimatorUtility.Falling, true);

        // Whatever left the unit up there may have left it in a held pose.
        Unit.Animator.InterruptToIdle();
    }

    public override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed) =>
        Unit.Body.Move(new(0, Unit.Body.CalculatedGravity * Unit.World.Clock.DeltaTime, 0));

    public override void Exit()
    {
        UnitUtils.RestoreLayer(Unit);
        Unit.Animator.SetAnimatorBool(AnimatorUtility.Falling, false);
    }
}
