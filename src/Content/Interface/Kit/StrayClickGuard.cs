using Arena.Engine.Motion;

namespace Arena.Content.Interface.Kit;

/// <summary>Keeps clicks that were meant for something else from what has just appeared under the pointer.</summary>
public sealed class StrayClickGuard : Component
{
    private CanvasGroup _group = null!;
    private Tween? _wait;

    /// <summary>Enough for the second half of a double click.</summary>
    public float Duration { get; init; } = 0.4f;

    protected override void OnCreated() => _group = Object.Add(new CanvasGroup());

    protected override void OnEnabled()
    {
        _wait?.Kill();
        _group.BlocksPointer = false;
        _wait = World.Tweens.Play(this, Duration, share => _group.BlocksPointer = share >= 1).Ease(Ease.Linear).Unscaled();
    }
}
