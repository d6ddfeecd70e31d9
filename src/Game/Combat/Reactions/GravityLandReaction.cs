/*
 * Brings a unit in the air down to the ground with a coroutine that moves the body frame by frame.
 * A unit that the floor already carries completes at once, before any attribute is held. Either
 * end sets the animator back to grounded, and completing also shows the dust.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>Sinks at an even speed until the movement feels ground.</summary>
public sealed class GravityLandReaction(IUnit unit) : UnitReaction<GravityLandReactionData>(unit)
{
    protected override void Start()
    {
        if (Floor.Carries(Unit))
        {
            Complete();
            return;
        }

        Scope.PassThroughUnits(Unit);
        CoroutineContainer.Start(Land());
    }

    protected override void OnComplete()
    {
        OnInterrupt();
        Unit.Animator.ShowDustEffectLand();
    }

    protected override void OnInterrupt() => ShowGrounded(true);

    private IEnumerator Land()
    {
        Hold(UnitAttributesUtility.FlyingDown);
        Hold(UnitAttributesUtility.InAir);
        Unit.Body.Gravity = true;
        ShowGrounded(false);
        while (!Unit.Movement.IsOnGround)
        {
            // Y is the gravity value taken as a speed, so the fall does not accelerate: at -10 and
            // a frame of 0.02 s the body sinks 0.2. X and Z keep the body's own velocity.
            var speed = Unit.Body.Velocity with { Y = Unit.World.Physics.Gravity.Y };
            Unit.Body.Move(speed * Unit.World.Clock.DeltaTime);
            yield return null;
        }

        Unit.Movement.StopMove();
        Complete();
    }

    private void ShowGrounded(bool isGrounded)
    {
        Unit.Animator.SetAnimatorBool(AnimatorUtility.IsGrounded, isGrounded);
        Unit.Animator.SetAnimatorBool(AnimatorUtility.Falling, !isGrounded);
    }
}
