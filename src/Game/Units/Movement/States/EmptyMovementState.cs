namespace Arena.Game.Units.Movement.States;

/// <summary>
/// A reaction or a skill moves the unit. While neither does, and nobody has taken its gravity away, it falls to the ground: so nobody
/// kneels or lies in the air, whatever has left him there.
/// </summary>
public sealed class EmptyMovementState(IUnit unit) : AbstractMovementState(unit)
{
    /// <summary>At the top of a leap a unit hardly moves either, but not for so long.</summary>
    private const float LongestRest = 0.05f, SlowestMove = 0.1f;

    private float _height;
    private float _rest;
    private bool _isFalling;

    public override bool IsAvailable => true;

    public override void Enter() => (_height, _rest) = (Unit.Body.Position.Y, 0);

    public override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        var (body, time) = (Unit.Body, Unit.World.Clock.DeltaTime);
        _rest = Gravity && MathF.Abs(body.Position.Y - _height) <= SlowestMove * time ? _rest + time : 0;
        var isLeftAlone = _rest > LongestRest;
        SetFalling(isLeftAlone && (!IsGrounded || (_isFalling && !body.IsGrounded)));

        // Whoever stands moves too, since that alone tells whether there is still something beneath him: a crate may have broken.
        if (_isFalling || isLeftAlone) body.Move(new(0, body.CalculatedGravity * time, 0));
        _height = body.Position.Y;
    }

    public override void Exit() => SetFalling(false);

    /// <summary>Through others, so that he doesn't come to rest on their heads.</summary>
    private void SetFalling(bool isFalling)
    {
        if (_isFalling == isFalling) return;
        _isFalling = isFalling;
        if (isFalling) Unit.Holds.Add(HoldKind.PassThroughUnits);
        else Unit.Holds.Remove(HoldKind.PassThroughUnits);
    }
}
