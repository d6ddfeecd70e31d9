/*
 * Sinks the unit to the walkable floor below within the duration from its data, while its body is
 * a trigger. Either end makes the body solid again and restores the layer.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>Falls in a time of its own, through whoever is in the way.</summary>
public sealed class TweenFallDownReaction(IUnit unit) : UnitReaction<TweenFallDownReactionData>(unit)
{
    protected override void Start()
    {
        var isOnGround = Floor.Carries(Unit);
        Hold(UnitAttributesUtility.InAir);
        Hold(UnitAttributesUtility.FlyingDown);
        if (isOnGround)
        {
            // The attributes are already held here, and Complete takes them off again within this
            // call.
            Complete();
            return;
        }

        Unit.Body.MoveBodyToAnimator();
        Unit.Body.IsTrigger = true;
        Unit.Animator.SetTrigger(Data.FallAnimation);
        // Where no walkable floor is found below, the fall goes to height 0.
        CoroutineContainer.Start(Fall(Floor.HeightBelow(Unit, Unit.Movement.Settings.WalkableLayer) ?? 0));
    }

    protected override void OnComplete() => OnInterrupt();

    protected override void OnInterrupt()
    {
        Unit.Body.IsTrigger = false;
        UnitUtils.RestoreLayer(Unit);
    }

    private IEnumerator Fall(float floor)
    {
        yield return null;
        Scope.PassThroughUnits(Unit);
        yield return Floor.SinkTo(Unit, floor, Data.FallDuration);
        Complete();
    }
}
