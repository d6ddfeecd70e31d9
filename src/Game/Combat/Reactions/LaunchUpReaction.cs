/*
 * Lifts the unit with gravity suspended and completes when the launch animation's time is over.
 * The height curve runs in a container of its own beside that wait, and StopRoutine stops both.
 * Without curve data the animation plays with no lift from here. Either end goes through Land.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>Lifted along a curve, for as long as the animation lasts.</summary>
public sealed class LaunchUpReaction(IUnit unit) : UnitReaction<LaunchUpReactionData>(unit)
{
    private readonly CoroutineContainer _lift = new(unit.World);

    protected override void StopRoutine()
    {
        base.StopRoutine();
        _lift.Stop();
    }

    protected override void Start()
    {
        Scope.PassThroughUnits(Unit);
        Scope.SuspendGravity(Unit);
        Hold(UnitAttributesUtility.InAir);
        Hold(UnitAttributesUtility.FlyingUp);
        Hold(UnitAttributesUtility.LaunchingUp);
        CoroutineContainer.Start(Launch());
    }

    protected override void OnComplete() => Land();

    protected override void OnInterrupt()
    {
        Unit.Body.MoveBodyToAnimator();
        Land();
    }

    private IEnumerator Launch()
    {
        yield return Wait.EndOfFrame;
        var duration = Unit.Animator.SetTrigger(Data.HitInfo);
        if (Data.HeightCurveData is { } height)
            _lift.Start(CoroutineUtility.MoveYAxis(Unit.Body.Transform, duration, height.ValueScaler, height.Curve));
        Unit.Movement.StopMove();
        yield return Wait.Seconds(duration);
        Complete();
    }

    private void Land()
    {
        UnitUtils.MadeNonInvulnerable(Unit);
        // Runs after the scope has closed, so gravity is on whatever state the scope has put back.
        Unit.Body.Gravity = true;
    }
}
