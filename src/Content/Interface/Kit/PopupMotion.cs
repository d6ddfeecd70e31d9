/*
 * Tweens the object's scale and tilt as it is enabled and disabled. Both handlers kill the running
 * tween first, since Enter and Leave write the same scale and would otherwise compete.
 */
using Arena.Engine.Motion;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>A panel springs up and straightens when it is switched on, and shrinks while its picture fades. Also in a pause.</summary>
public sealed class PopupMotion : Component
{
    private const float Duration = 0.3f;
    private const float SmallScale = 0.72f;
    private const float ExitScale = 0.9f;
    private const float Lean = 5;

    private static readonly Func<float, float> Spring = Ease.OutBack(1.9f);

    private ISoundsManager? _sounds;
    private Tween? _tween;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    protected override void OnEnabled()
    {
        _tween?.Kill();
        // Sets the small, tilted pose at once, so the panel is not seen at full size before the
        // tween's first step.
        Enter(0);
        _tween = World.Tweens.Play(this, Duration, Enter).Ease(Spring).Unscaled();
        _sounds?.Play(Sfx.UiOpen);
    }

    protected override void OnDisabled()
    {
        _tween?.Kill();
        // Leave changes only the scale, so a panel closed halfway through its entrance must be
        // straightened here.
        Enter(1);
        _tween = World.Tweens.Play(this, ExitFade.Duration, Leave).Ease(Ease.InCubic).Unscaled();
    }

    private void Enter(float share)
    {
        // The spring passes 1 before it settles: a share of 1.1 gives a scale of 1.028 and a tilt
        // of half a degree the other way.
        Transform.LocalScale = new(float.Lerp(SmallScale, 1, share));
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Lean * (1 - share) * Angles.ToRadians);
    }

    private void Leave(float share) => Transform.LocalScale = new(float.Lerp(1, ExitScale, share));
}
