/*
 * A coroutine waits, triggers the animation and looks again at short intervals until the angle is
 * small enough. TryLookAtTarget starts it when the target is far enough off the enemy's front, and
 * Stop breaks it off.
 */
namespace Arena.Game.Levels.Tactics;

/// <summary>Turns an enemy on the spot, with steps, until he faces his target.</summary>
internal sealed class TurnOnTheSpot(IUnit unit, IMovementTacticConfig config)
{
    private static readonly Wait BetweenLooks = Wait.Seconds(0.05f);

    private readonly CoroutineContainer _rotateToTargetRoutine = new(unit.World);

    public bool IsTurning => _rotateToTargetRoutine.IsPlaying;

    public void TryLookAtTarget(IUnit target)
    {
        // A turn that is running goes on undisturbed, so this can be called with each update.
        if (!config.LookAtTarget || IsTurning) return;
        var angle = AngleTo(target);
        if (MathF.Abs(angle) >= config.AngleToStartRotation)
            _rotateToTargetRoutine.Start(Turn(target, angle, config.DelayBeforeRotate.GetRandom(unit.World.Random)));
    }

    public void Stop()
    {
        // A stopped coroutine does not reach its own last line, so the animation is switched off
        // here.
        ShowTurning(false);
        _rotateToTargetRoutine.Stop();
    }

    private IEnumerator Turn(IUnit target, float shown, float delay)
    {
        yield return Wait.Seconds(delay);
        ShowTurn(shown);
        unit.Animator.ToggleTrigger(AnimatorUtility.RotationStartTrigger);
        // The real angle ends the loop, not the shown one.
        for (var angle = shown; MathF.Abs(angle) > config.AngleToStopRotation;)
        {
            yield return BetweenLooks;
            unit.Movement.ResetLook();
            angle = AngleTo(target);
            var slower = MathUtilities.MoveTowards(shown, angle, config.RotateSpeed);
            // The shown angle grows at once but shrinks by no more than RotateSpeed per look. With
            // 60 shown and a speed of 10, a real angle of 20 shows 50, and one of 80 shows 80.
            shown = MathF.Abs(angle) > MathF.Abs(slower) ? angle : slower;
            ShowTurn(shown);
        }

        ShowTurning(false);
    }

    /// <summary>Negative when the target is to the right.</summary>
    private float AngleTo(IUnit target)
    {
        // Zero keeps a turn from starting and ends one that is running.
        if (!unit.IsAlive() || !target.IsAlive()) return 0;
        var direction = (target.Body.Position - unit.Body.Position).Flat().NormalizedOrZero();
        return Vectors.SignedAngle(direction, unit.Body.Forward, Vector3.UnitY);
    }

    private void ShowTurn(float angle)
    {
        // The sign is flipped because the animator wants right as positive: with an
        // AngleOfRotateAnimation of 90, an angle of -45 gives 0.5.
        unit.Animator.SetAnimatorFloat(AnimatorUtility.RotateDirectionIsRight, Math.Clamp(-angle / config.AngleOfRotateAnimation, -1, 1));
        ShowTurning(true);
    }

    private void ShowTurning(bool isTurning)
    {
        if (unit.Animator.IsExist) unit.Animator.SetAnimatorBool(AnimatorUtility.RotationEnabled, isTurning);
    }
}
