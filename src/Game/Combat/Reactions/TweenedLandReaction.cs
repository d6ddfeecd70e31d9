/*
 * Sinks the unit to the floor with gravity and root motion suspended, using the duration that
 * SetTrigger returns for the fall animation. The floor is looked up only after a physics step and
 * after the body has been moved to the animator. Either end turns gravity on once the scope has
 * closed.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Combat.Reactions;

/// <summary>Lands in exactly the time of its animation.</summary>
public sealed class TweenedLandReaction(IUnit unit) : UnitReaction<TweenedLandReactionData>(unit)
{
    protected override void Start()
    {
        Scope.SuspendGravity(Unit);
        Scope.SuspendRootMotion(Unit);
        Hold(UnitAttributesUtility.InAir);
        Hold(UnitAttributesUtility.FlyingDown);
        CoroutineContainer.Start(Land(Unit.Animator.SetTrigger(Data.FallAnimation)));
    }

    protected override void OnComplete()
    {
        OnInterrupt();
        Unit.Animator.ShowDustEffectLand();
    }

    protected override void OnInterrupt() => Unit.Body.Gravity = true;

    private IEnumerator Land(float duration)
    {
        yield return Wait.PhysicsStep;
        Unit.Body.MoveBodyToAnimator();
        yield return Floor.SinkTo(Unit, FindFloor(), duration);
        Unit.Body.MoveBodyToAnimator();
        Complete();
    }

    /// <summary>
    /// With no floor on these three layers it logs an error and takes height 0, so the landing
    /// still runs to its end.
    /// </summary>
    private float FindFloor()
    {
        var floors = Unit.World.Layers.Mask(ArenaLayers.AreaCollider, ArenaLayers.Environment, ArenaLayers.Stage);
        if (Floor.HeightBelow(Unit, floors) is { } height) return height;
        Unit.World.Logger.Error("Skill: Floor not found");
        return 0;
    }
}
