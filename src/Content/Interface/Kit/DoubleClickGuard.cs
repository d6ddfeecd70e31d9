using Arena.Engine.Motion;

namespace Arena.Content.Interface.Kit;

/// <summary>Keeps the second half of a double click from a button that has just appeared under the pointer.</summary>
public sealed class DoubleClickGuard : Component
{
    private const float Duration = 0.4f;

    private Tween? _wait;

    public required CanvasGroup Group { get; init; }

    protected override void OnEnabled()
    {
        _wait?.Kill();
        Group.BlocksPointer = false;
        _wait = World.Tweens.Play(this, Duration, share => Group.BlocksPointer = share >= 1).Ease(Ease.Linear).Unscaled();
    }
}
