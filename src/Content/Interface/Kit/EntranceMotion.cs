using Arena.Engine.Motion;

namespace Arena.Content.Interface.Kit;

/// <summary>A part of a screen slides into its place whenever it is switched on. Not for children of a layout group.</summary>
public sealed class EntranceMotion(Vector2 offset, int order) : Component
{
    private const float Duration = 0.25f;
    private const float Stagger = 0.04f;

    private static readonly Func<float, float> Spring = Ease.OutBack(1.2f);

    private CanvasGroup _group = null!;
    private Vector2 _shift;
    private Tween? _tween;

    protected override void OnCreated() => _group = Object.Require<CanvasGroup>();

    protected override void OnEnabled()
    {
        Show(0);
        _tween = World.Tweens.Play(this, Duration, Show).Ease(Ease.Linear).Delay(order * Stagger).Unscaled();
    }

    protected override void OnDisabled()
    {
        _tween?.Kill();
        Show(1);
    }

    /// <summary>Only adds and removes its own shift, so that others may place the part meanwhile.</summary>
    private void Show(float share)
    {
        var shift = share < 1 ? offset * (1 - Spring(share)) : Vector2.Zero;
        Object.Rectangle().AnchoredPosition += shift - _shift;
        _shift = shift;
        _group.Alpha = share * 3;
    }
}
