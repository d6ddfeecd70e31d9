using Arena.Engine.Motion;

namespace Arena.Content.Interface.Kit;

/// <summary>A panel that is switched on springs up and straightens. It does so while the game is paused, too.</summary>
public sealed class PopupMotion : Component
{
    private const float Duration = 0.3f;
    private const float SmallScale = 0.72f;
    private const float Lean = 5;

    private static readonly Func<float, float> Spring = Ease.OutBack(1.9f);

    private Tween? _tween;

    protected override void OnEnabled()
    {
        Show(0);
        _tween = World.Tweens.Play(this, Duration, Show).Ease(Spring).Unscaled();
    }

    protected override void OnDisabled()
    {
        _tween?.Kill();
        Show(1);
    }

    private void Show(float share)
    {
        Transform.LocalScale = new(SmallScale + (1 - SmallScale) * share);
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Lean * (1 - share) * Angles.ToRadians);
    }
}
