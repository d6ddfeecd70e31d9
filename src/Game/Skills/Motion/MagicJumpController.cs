/*
 * Moves a unit through a timed jump in two layers. The Fly coroutine works out a point to chase
 * and a landing point from the elapsed share of the duration, and LateUpdate moves the body
 * towards the chased point, no faster than Speed. While the unit hovers, the landing point is
 * refreshed from the target; once the fall begins it stays fixed. A finished flight puts the unit
 * exactly on it, while StopJump ends the flight without moving the unit.
 */
using Arena.Engine.Effects;

namespace Arena.Game.Skills.Motion;

public enum JumpState
{
    JUMPUP,
    TOPREACHED,
    FALL,
}

/// <summary>The three factors are shares of the whole jump and add up to 1.</summary>
public sealed record MagicJumpSettings
{
    public float MaxHeight { get; init; } = 6;
    public float JumpAnimationFactor { get; init; } = 0.3f;
    public float InAirAnimationFactor { get; init; } = 0.4f;
    public float LandAnimationFactor { get; init; } = 0.3f;

    /// <summary>The marker is shown from this share of the jump on.</summary>
    public float ShowAimDelay { get; init; }

    public Vector3 AimScale { get; init; } = Vector3.One;
    public Color AimColor { get; init; } = Color.White;
}

/// <summary>
/// Lifts its unit, lets it hover and drops it on the target's predicted position. A marker shows the landing point.
/// </summary>
public sealed class MagicJumpController : UnitComponent, ILateUpdate
{
    private CoroutineContainer? _routine;
    private Transform _target = null!;
    private Vector3 _chased;
    private Vector3 _landing;

    /// <summary>In metres per second.</summary>
    public float Speed { get; set; } = 25;

    /// <summary>On an object below the unit's own.</summary>
    public FloorMarker? AimMarker { get; set; }

    public void Jump(Transform target, MagicJumpSettings data, float duration)
    {
        _target = target;
        _chased = Transform.Position;
        // The rise does not refresh this, so until the hover begins the marker stays where the
        // target stood at the start.
        _landing = target.Position;
        HideAim();
        if (AimMarker is not null)
        {
            AimMarker.Transform.LocalScale = data.AimScale;
            AimMarker.Color = data.AimColor;
        }

        (_routine ??= new(World)).Start(Fly(data, duration));
    }

    /// <summary>The unit stays where it is.</summary>
    public void StopJump()
    {
        _routine?.Stop();
        HideAim();
    }

    public void LateUpdate(float deltaTime)
    {
        // Set each frame, because a marker that is still parented to the unit would otherwise be
        // carried along with it.
        if (AimMarker is not null) AimMarker.Transform.Position = _landing;
        if (_routine is { IsPlaying: true }) Unit.Body.ForceMoveTo(Vectors.MoveTowards(Transform.Position, _chased, Speed * deltaTime));
    }

    protected override void OnDisabled() => StopJump();

    private IEnumerator Fly(MagicJumpSettings data, float duration)
    {
        var start = Transform.Position;
        // MaxHeight replaces the height instead of adding to it: from a start at Y 2 with
        // MaxHeight 6, the unit rises by 4.
        var top = start with { Y = data.MaxHeight };
        var leavesTop = data.JumpAnimationFactor + data.InAirAnimationFactor;
        var state = JumpState.JUMPUP;
        var elapsed = 0f;
        // With a duration of 0 or less the body runs once at progress 0, then progress becomes 1
        // and the unit lands.
        for (var progress = 0f; progress < 1; progress = duration > 0 ? elapsed / duration : 1)
        {
            if (progress < data.JumpAnimationFactor)
            {
                _chased = Vector3.Lerp(start, top, progress / data.JumpAnimationFactor);
            }
            else if (progress < leavesTop)
            {
                state = JumpState.TOPREACHED;
                _chased = top;
                _landing = TargetPositionWithSpeed(1);
            }
            else
            {
                // Runs only on the first frame of the fall, so neither the path down nor the
                // marker shifts afterwards.
                if (state != JumpState.FALL) _landing = TargetPositionWithSpeed((1 - progress) * duration);
                state = JumpState.FALL;
                // With the default factors the fall starts at 0.7, so progress 0.85 gives (0.85 -
                // 0.7) / 0.3 = 0.5, halfway down.
                _chased = Vector3.Lerp(top, _landing, Math.Clamp((progress - leavesTop) / data.LandAnimationFactor, 0, 1));
            }

            // Rescales the rest of the jump to 0..1: with ShowAimDelay 0.2, progress 0.6 fills the
            // marker to 0.5, and anything before 0.2 is negative and ignored.
            ShowAim((progress - data.ShowAimDelay) / (1 - data.ShowAimDelay));
            elapsed += World.Clock.DeltaTime;
            yield return null;
        }

        Land();
    }

    private void Land()
    {
        // The target may have changed height since the landing point was fixed, so only the height
        // is taken anew.
        if (_target.IsAlive()) _landing.Y = _target.Position.Y;
        Transform.Position = _landing;
        HideAim();
    }

    private void HideAim()
    {
        if (!AimMarker.IsAlive()) return;
        AimMarker.Object.SetActive(false);
        // ShowAim detaches the marker, so it would outlive its unit unless it is destroyed here.
        if (this.IsAlive()) AimMarker.Object.SetParent(Object);
        else AimMarker.Object.Destroy();
    }

    /// <summary>It stays behind on the ground while the unit flies.</summary>
    private void ShowAim(float share)
    {
        if (AimMarker is null || share < 0) return;
        AimMarker.Object.SetParent(null);
        AimMarker.Object.SetActive(true);
        AimMarker.Fill = share;
    }

    /// <summary>Where the target is about to be.</summary>
    private Vector3 TargetPositionWithSpeed(float time)
    {
        // Once the target is gone, the last known landing point is kept.
        if (!_target.IsAlive()) return _landing;
        var body = _target.Object.Require<IUnit>().Body;
        return _target.Position + body.Velocity.ToGround().OnGround() * (time * World.Clock.DeltaTime);
    }
}
