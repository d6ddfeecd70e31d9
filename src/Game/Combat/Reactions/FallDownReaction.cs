namespace Arena.Game.Combat.Reactions;

/// <summary>Falls until there is ground, through others: nobody comes to rest on their heads. The slam follows.</summary>
public sealed class FallDownReaction(IUnit unit) : UnitReaction<FallDownReactionData>(unit)
{
    private Vector3 _bodyVelocity;

    protected override bool ValidatesDeath => true;

    /// <summary>Before anybody who hears that the unit falls has stopped it.</summary>
    protected override void PreStart() => _bodyVelocity = Unit.Body.Velocity;

    protected override void Start() => CoroutineContainer.Start(Fall(Unit.Stats.LastHit?.Damage.Effects.KnockDownAnimationIndex ?? -1));

    protected override void OnComplete() => Unit.CombatManager.StartReactions(new GroundHitReactionData());

    private IEnumerator Fall(int index)
    {
        var body = Unit.Body;
        var clock = Unit.World.Clock;
        body.MoveBodyToAnimator();
        Hold(UnitAttributesUtility.InAir);
        Hold(UnitAttributesUtility.FlyingDown);
        // A dying unit stays out of the way after its fall, too.
        if (Unit.State.Attributes.Has(UnitAttributesUtility.Dying)) UnitUtils.UseSkillLayer(body);
        else Scope.PassThroughUnits(Unit);
        body.Gravity = true;
        Unit.Animator.SetTrigger("KnockDown_Down", index);
        while (!body.IsGrounded)
        {
            body.Move(_bodyVelocity * clock.DeltaTime);
            var gain = MathF.Abs(Unit.World.Physics.Gravity.Y) * clock.DeltaTime;
            _bodyVelocity.Y = MathUtilities.MoveTowards(_bodyVelocity.Y, body.CalculatedGravity, gain);
            yield return null;
        }

        Complete();
    }
}
