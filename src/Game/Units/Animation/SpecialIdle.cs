/*
 * Runs two routines on the animator: one checks at each physics step whether the unit has been
 * idle long enough, the other plays the special clip and returns to the normal one. They meet in
 * _lastActionTime, which NoticeAction sets to now. Nothing starts before Watch is called or while
 * both styles are equal.
 */
namespace Arena.Game.Units.Animation;

/// <summary>A unit that has had nothing to do for a while fidgets.</summary>
internal sealed class SpecialIdle(AbstractUnitAnimator animator)
{
    private readonly Engine.Loop.Clock _clock = animator.World.Clock;
    private Routine? _watching;
    private Routine? _playing;
    private double _lastActionTime;
    private int _idle;
    private int _special;

    public void SetStyles(int idle, int special) => (_idle, _special) = (idle, special);

    public void Watch()
    {
        StopWatching();
        NoticeAction();
        _watching = animator.StartRoutine(WatchForIdleness());
    }

    public void StopWatching()
    {
        _watching?.Stop();
        _watching = null;
    }

    public void NoticeAction()
    {
        _lastActionTime = _clock.Time;
        if (_playing is { IsRunning: true }) Cancel();
    }

    /// <summary>Also restores the style when the routine was already stopped with its skin.</summary>
    public void Cancel()
    {
        if (_playing is null) return;
        _playing.Stop();
        _playing = null;
        animator.SetIdleStyle(_idle);
    }

    private IEnumerator WatchForIdleness()
    {
        while (true)
        {
            yield return Wait.PhysicsStep;
            if (_idle != _special && _playing is not { IsRunning: true }) TryStart();
        }
    }

    private void TryStart()
    {
        if (_clock.Time < _lastActionTime + animator.SwitchToSpecialIdleDelay || !animator.CanFidget) return;
        _playing = animator.StartRoutine(Play());
        // Lies in the future on purpose: with both delays at 2, a start at 10 stores 12, so the
        // next comes at 14 at the earliest unless an action resets the time.
        _lastActionTime = _clock.Time + animator.InSpecialIdleDuration;
    }

    private IEnumerator Play()
    {
        yield return Wait.Seconds(animator.PlayIdle(_special));
        animator.ResetTrigger(AnimatorUtility.IdleStyleTrigger);
        // A skill in progress has its own animation, which the normal idle would break into.
        if (!animator.IsUsingSkill) animator.PlayIdle(_idle);
    }
}
