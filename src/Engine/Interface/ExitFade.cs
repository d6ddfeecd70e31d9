namespace Arena.Engine.Interface;

/// <summary>
/// Keeps the picture of an element for a moment after it was switched off, and fades it out. The element itself is gone at once:
/// it runs nothing and takes no clicks, so nobody has to wait for its exit.
/// </summary>
public sealed class ExitFade : Component
{
    public const float Duration = 0.16f;

    private double _end = double.NegativeInfinity;
    private long _firstFrame;

    /// <summary>1 when the element is switched off, 0 once its picture is gone.</summary>
    internal float Alpha => 1 - Ease.InCubic(Math.Clamp(1 - (float)(_end - World.Clock.UnscaledTime) / Duration, 0, 1));

    protected override void OnEnabled() => _firstFrame = World.Clock.Frame;

    protected override void OnDisabled()
    {
        var wasSeen = World.Clock.Frame > _firstFrame;
        _end = wasSeen ? World.Clock.UnscaledTime + Duration : double.NegativeInfinity;
    }
}
