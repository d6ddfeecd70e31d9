using Arena.Game.Foundation.Objects;

namespace Arena.Game.Units.Movement.States;

/// <summary>Stands, walks and runs as it was asked to.</summary>
public sealed class GroundedFreeMovementState(IUnit unit) : AbstractMovementState(unit)
{
    /// <summary>Squared difference of directions. Any that can be seen counts, or a slow turn would go in jerks.</summary>
    private const float SmallestTurn = 1e-6f;

    private Vector3 _velocity;

    public override bool IsAvailable => CanMove && IsGrounded && Gravity && !HasActiveReactions;

    public override void Enter() => _velocity = Vector3.Zero;
    public override void Exit() => Unit.State.Attributes.TryRemove(UnitAttributesUtility.MovingToWall);

    public override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        var animator = Unit.Animator;
        if (!HasActiveSkills)
        {
            animator.SetAnimatorBool(AnimatorUtility.IsGrounded, IsGrounded);
            animator.SetAnimatorBool(AnimatorUtility.Falling, !IsGrounded);
        }

        if (speed == 0 || moveDirection == Vector2.Zero)
        {
            // Moving by the whole fall speed holds the unit to the ground, however steep that is. The rest of its speed is left out: a
            // knockdown that was broken off may have left some, which would throw the unit metres away. One that is told to stop in
            // every frame has no speed at all, but may still be a little above the ground.
            Unit.Body.Move(new(0, MathF.Min(Unit.Body.Velocity.Y, Unit.Body.CalculatedGravity * Unit.World.Clock.DeltaTime), 0));
            return;
        }

        var pace = animator.MovementSpeed;
        var runSpeed = Unit.Movement.Settings.Stats.RunSpeed;
        MovementUtility.AddMovingAttribute(Unit.State);
        animator.SetAnimatorBool(AnimatorUtility.IsRun, runSpeed <= MathF.Abs(speed));
        TurnTo(lookDirection.OnGround());
        _velocity = moveDirection.OnGround() * (runSpeed * pace);
        _velocity.Y = Unit.Body.CalculatedGravity;
        animator.MovementDirection = BlendDirection(lookDirection, MathF.Abs(pace));
        if (Unit.Body.Transform.Object is { } body && body.Layer == body.World.Layers[ArenaLayers.OutOfStage])
            Unit.Body.Velocity = _velocity;
        Unit.Body.Move(_velocity * Unit.World.Clock.DeltaTime);
    }

    private void TurnTo(Vector3 direction)
    {
        if (Vector3.DistanceSquared(direction, Unit.Body.Forward) > SmallestTurn) Unit.Body.Forward = direction;
    }

    /// <summary>Steps sideways and back when the unit does not look where it goes.</summary>
    private Vector2 BlendDirection(Vector2 lookDirection, float weight)
    {
        var angle = Vectors.SignedAngle(lookDirection.OnGround(), _velocity.Flat(), Vector3.UnitY);
        var size = MathF.Abs(angle);
        var side = MathF.Sin((size > 90 ? size % 90 : size) * Angles.ToRadians) * (angle > 0 ? 1 : -1);
        var target = Vector2.Normalize(new(side, size > 90 ? -1 : 1));

        var current = Unit.Animator.MovementDirection.NormalizedOrZero();
        var share = Math.Clamp(Unit.World.Clock.DeltaTime * Unit.Movement.Settings.Stats.RotateAcceleration, 0, 1);
        return Vector2.Lerp(current, target, share) * weight;
    }
}
