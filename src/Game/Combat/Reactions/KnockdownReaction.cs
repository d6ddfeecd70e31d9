namespace Arena.Game.Combat.Reactions;

/// <summary>Thrown up and backwards. The fall follows.</summary>
public sealed class KnockdownReaction(IUnit unit) : UnitReaction<KnockdownReactionData>(unit)
{
    private const float MaxHeightForLaunchUp = 0.3f;

    // A unit too heavy to be thrown, or held down by something, goes straight on to the fall.
    private const float LongestTakeOff = 0.5f;

    protected override bool ValidatesDeath => true;

    private bool IsDying => Unit.State.Attributes.Has(UnitAttributesUtility.Dying);

    protected override void Start()
    {
        if (Unit.Stats.LastHit is not { } hit)
        {
            Interrupt();
            return;
        }

        if (IsDying) UnitUtils.UseTransparentLayer(Unit.Body);
        else Scope.PassThroughUnits(Unit);
        Unit.Movement.StopMove();
        Hold(UnitAttributesUtility.TakingDamage);
        CoroutineContainer.Start(Fly(hit.Damage.Effects.KnockDownAnimationIndex));
    }

    protected override void OnComplete() => Unit.CombatManager.StartReactions(new FallDownReactionData());

    private IEnumerator Fly(int index)
    {
        var body = Unit.Body;
        var clock = Unit.World.Clock;
        body.Gravity = true;
        Unit.Animator.SetTrigger("KnockDown_Up", index);
        yield return Wait.PhysicsStep;

        var backwards = -body.Forward * Unit.Stats.GetStaticStat(StaticStatsUtility.KNOCK_DOWN_FORWARD_FORCE);
        var velocity = backwards with { Y = Unit.Stats.GetStaticStat(StaticStatsUtility.KNOCK_DOWN_UP_FORCE) };
        for (var time = 0f; IsNearGround() && time < LongestTakeOff; time += clock.DeltaTime)
        {
            body.Move(velocity * clock.DeltaTime);
            yield return null;
            body.Velocity = velocity;
        }

        Hold(UnitAttributesUtility.FlyingUp);
        // Not at 0: beside a crate the unit counts as on the ground, where every stop clears its velocity.
        while (body.Velocity.Y > 0)
        {
            body.Move(body.Velocity * clock.DeltaTime);
            yield return null;
        }

        Release(UnitAttributesUtility.FlyingUp);
        Complete();
    }

    private bool IsNearGround() => Unit.Movement.IsOnGround || Unit.Body.Position.Y < MaxHeightForLaunchUp;
}
