/*
 * Stops the unit and holds TakingDamage for as long as the hit animation lasts. Two coroutine
 * containers run side by side: one times the end, the other slides a unit that is not the player's
 * away from the inflictor of its last hit. StopRoutine stops both, so an interruption or a new
 * play ends the slide too.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class HitReaction(IUnit unit) : UnitReaction<HitReactionData>(unit)
{
    private const float DistanceToInflicter = 0.5f;

    private readonly CoroutineContainer _distanceControl = new(unit.World);

    protected override bool ValidatesDeath => Data is { BlockDeath: true };

    protected override void StopRoutine()
    {
        base.StopRoutine();
        _distanceControl.Stop();
    }

    protected override void Start()
    {
        Hold(UnitAttributesUtility.TakingDamage);
        Unit.Movement.StopMove();
        var duration = Unit.Animator.TakeHit(Data.HitIndex);
        if (Data.BlockDeath) Unit.DeathHandler.StopDeathRequest();
        if (!Data.DisableControlDistance && Unit.Team != UnitType.Player
            && Unit.Stats.LastHit?.Damage.TemporaryData.Inflictor is { } inflictor)
            _distanceControl.Start(SlideAway(inflictor, duration));
        CoroutineContainer.Start(CoroutineExtention.WaitAndStart(duration, Complete));
    }

    protected override void OnComplete()
    {
        Unit.Body.MoveBodyToAnimator();
        _distanceControl.Stop();
        // Released here and not left to the base class, which removes held attributes only after
        // OnComplete, so that it is gone before the death is requested.
        Release(UnitAttributesUtility.TakingDamage);
        if (Unit.State.Attributes.Has(UnitAttributesUtility.Dying)) Unit.DeathHandler.RequestDeath(Data.BlockDeath);
    }

    private IEnumerator SlideAway(IUnit inflictor, float duration)
    {
        var clock = Unit.World.Clock;
        var velocity = Vector3.Zero;
        var elapsed = 0f;
        while (elapsed <= duration && inflictor.IsAlive())
        {
            elapsed += clock.DeltaTime;
            var body = Unit.Body;
            var away = (body.Position - inflictor.Body.Position).NormalizedOrZero();
            // Measured from the body's current place, so the target moves along with it: with
            // radii of 0.5 and 0.4 it always lies 1.4 further away. The slide therefore ends with
            // the time or the inflictor's life, not at a fixed gap.
            var target = body.Position + away * (body.Radius + inflictor.Body.Radius + DistanceToInflicter);
            var next = Damping.SmoothDamp(body.Position, target, ref velocity, 0.6f * duration, clock.DeltaTime);
            yield return null;

            // Only aside: whoever was struck in a leap falls meanwhile.
            body.ForceMoveTo(next with { Y = body.Position.Y });
        }

        Unit.Movement.StopMove();
    }
}
