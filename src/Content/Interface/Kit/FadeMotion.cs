using Arena.Engine.Motion;

namespace Arena.Content.Interface.Kit;

/// <summary>The graphic of its object fades in whenever it is switched on, also while the game is paused.</summary>
public sealed class FadeMotion : Component
{
    private const float Duration = 0.15f;

    private Graphic _graphic = null!;
    private Tween? _tween;

    protected override void OnCreated() => _graphic = Object.Require<Graphic>();

    protected override void OnEnabled()
    {
        Show(0);
        _tween = World.Tweens.Play(this, Duration, Show).Ease(Ease.OutCubic).Unscaled();
    }

    protected override void OnDisabled() => _tween?.Kill();

    private void Show(float alpha) => _graphic.Color = _graphic.Color.WithAlpha(alpha);
}
